import { Component, inject, input } from '@angular/core';
import { injectAgentView, injectIsAgentWhitelisted } from '@care-core';
import { AriaCardLocation, CARD_KIT, WindowRef } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';

export interface VoxiloGenericCardModel {
  /** Where the button's event takes place. */
  cardName: string;
  titleKey: string;
  descriptionKey: string;
  buttonKey: string;
  agentInfoKey: string;
  trackingLabel: string;
  url: string;
  /** For the page that places the card. */
  show: boolean;
}

/** Hands over to the portal, for what the app doesn't do itself. */
@Component({
  selector: 'care-voxilo-generic-card',
  imports: [CARD_KIT, TranslatePipe],
  template: `
    @let card = configuration();

    <qox-card [agentView]="agentView()">
      <qox-card-title card-title [title]="card.titleKey | translate" [cardLocation]="AriaCardLocation.SUBPAGE" />
      <p card-content>{{ card.descriptionKey | translate }}</p>
      <qox-card-button
        button-section
        isLink
        qoxTracking
        trackingAction="button"
        [trackingLocation]="card.cardName"
        [trackingProductCategory]="productCategory()"
        [trackingLabel]="card.trackingLabel"
        [buttonText]="card.buttonKey | translate"
        (onButtonClick)="click()"
      />
      @if (isWhitelistedAgent()) {
        <qox-card-agent-info [title]="'AGENT_INFO_TITLE' | translate">
          {{ card.agentInfoKey | translate }}
        </qox-card-agent-info>
      }
    </qox-card>
  `,
})
export class VoxiloGenericCardComponent {
  readonly configuration = input.required<VoxiloGenericCardModel>();
  readonly productCategory = input.required<string>();

  private readonly windowRef = inject(WindowRef);

  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly agentView = injectAgentView();
  protected readonly isWhitelistedAgent = injectIsAgentWhitelisted();

  protected click(): void {
    this.windowRef.secureOpen(this.configuration().url, '_self');
  }
}
