import { Component, inject, input } from '@angular/core';
import { injectAgentView } from '@care-core';
import { AgentInfoComponent, ButtonCardComponent } from '@care-ui';
import { WindowRef } from '@front-end-library';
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
  imports: [AgentInfoComponent, ButtonCardComponent, TranslatePipe],
  template: `
    @let card = configuration();

    <care-button-card
      isLink
      [trackingLocation]="card.cardName"
      [trackingCategory]="productCategory()"
      [trackingLabel]="card.trackingLabel"
      [agentView]="agentView()"
      [cardTitle]="card.titleKey | translate"
      [buttonText]="card.buttonKey | translate"
      (buttonClicked)="click()"
    >
      <p>{{ card.descriptionKey | translate }}</p>
      <care-agent-info [message]="card.agentInfoKey | translate" />
    </care-button-card>
  `,
})
export class VoxiloGenericCardComponent {
  readonly configuration = input.required<VoxiloGenericCardModel>();
  readonly productCategory = input.required<string>();

  private readonly windowRef = inject(WindowRef);

  protected readonly agentView = injectAgentView();

  protected click(): void {
    this.windowRef.secureOpen(this.configuration().url, '_self');
  }
}
