import { Component, inject, input } from '@angular/core';
import { environment } from '@app-shell';
import { CARD_KIT } from '@care-ui';
import { cardWalk, TrackerDirective, WindowRef } from '@front-end-library';
import { HomeNetworkErrorComponent, refuseAwayFromHome } from '../home-network-error.component';

/** A card whose button opens the router's own pages, provided that the phone is at home. */
@Component({
  selector: 'care-router-portal-card',
  imports: [CARD_KIT, HomeNetworkErrorComponent],
  template: `
    <qox-card [currentState]="walk.state()">
      <qox-card-title card-title [title]="cardTitle()" cardLocation="ACCORDION" />
      <div card-content><ng-content /></div>
      <qox-card-button button-section [buttonText]="buttonText()" (onButtonClick)="openRouter()" />
      @if (isUserInHomeNetwork()) {
        <care-card-error card-error (onClose)="walk.close()" />
      } @else {
        <care-home-network-error card-error />
      }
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

  protected readonly walk = cardWalk({ subject: this.trackingLabel });

  protected openRouter(): void {
    if (!this.isUserInHomeNetwork()) return refuseAwayFromHome(this.walk, this.tracker());

    this.tracker().track('button', this.trackingLabel());
    this.windowRef.secureOpen(this.isSsoLoginCapable() ? SINGLE_SIGN_ON : router, '_blank');
  }
}

const { login, router } = environment.sites;

/** The log-in page takes its way back as it stands, not encoded. */
const SINGLE_SIGN_ON = `${login}/login?SNA=routelia&RURL=${router}/ssologin`;
