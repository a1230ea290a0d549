import { Component, input } from '@angular/core';
import { CARD_KIT, injectIsTileView } from '@care-ui';
import { injectTexts } from '../texts/texts';

/** Takes the place of a card about the number, for a line that has none. */
@Component({
  selector: 'care-telephony-missing-number',
  imports: [CARD_KIT],
  template: `
    <qox-card [asTile]="isTileView()">
      <qox-card-title card-title [asTile]="isTileView()" [title]="cardTitle()" cardLocation="HUB" />
      <p card-content>{{ t('NEEDS_NUMBER') }}</p>
    </qox-card>
  `,
})
export class MissingNumberComponent {
  readonly cardTitle = input.required<string>();

  protected readonly t = injectTexts('TELEPHONY_HUB');
  protected readonly isTileView = injectIsTileView();
}
