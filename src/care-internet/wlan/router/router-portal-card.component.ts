import { Component, inject, input } from '@angular/core';
import { environment } from '@app-shell';
import { CARD_KIT } from '@care-ui';
import { TrackerDirective, WindowRef } from '@front-end-library';
import { HomeNetworkErrorComponent } from '../home-network-error.component';
import { homeNetworkGate } from '../home-network-gate';

/** A card whose button opens the router's own pages, provided that the phone is at home. */
@Component({
  selector: 'care-router-portal-card',
  imports: [CARD_KIT, HomeNetworkErrorComponent],
  template: `
    <qox-card [currentState]="homeNetwork.rest()">
      <qox-card-title card-title [title]="cardTitle()" cardLocation="ACCORDION" />
      <div card-content><ng-content /></div>
      <qox-card-button button-section [buttonText]="buttonText()" (onButtonClick)="openRouter()" />
      <care-home-network-error card-error />
    </qox-card>
  `,
  styles: ':host { display: grid; }',
})
export class RouterPortalCardComponent {
  readonly cardTitle = input.required<string>();
  readonly buttonText = input.required<string>();
  readonly trackingLabel = input.required<string>();
  readonly isUserInHomeNetwork = input<boolean>();
  readonly isSsoLoginCapable = input(false);

  private readonly windowRef = inject(WindowRef);
  private readonly tracker = inject(TrackerDirective).qoxTracker;

  protected readonly homeNetwork = homeNetworkGate(this.isUserInHomeNetwork, this.tracker);

  protected openRouter(): void {
    if (!this.homeNetwork.pass()) return;

    this.tracker().track('button', this.trackingLabel());
    this.windowRef.secureOpen(this.isSsoLoginCapable() ? SINGLE_SIGN_ON : router, '_blank');
  }
}

const { login, router } = environment.sites;

/** The log-in page takes its way back as it stands, not encoded. */
const SINGLE_SIGN_ON = `${login}/login?SNA=routelia&RURL=${router}/ssologin`;
