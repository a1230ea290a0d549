import { Component, input } from '@angular/core';
import { PrepaidFreeunitGroup } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { CardWalk } from '@front-end-library';
import { injectTexts } from '../texts/texts';

/** Stands in for packages that still load or could not be loaded, so that the line doesn't seem to have none. */
@Component({
  selector: 'care-missing-packages',
  imports: [CARD_KIT],
  template: `
    <qox-card [currentState]="walk().state()">
      <qox-card-title card-title [title]="t('TITLE')" cardLocation="SUBPAGE" />
      <care-card-error card-error [optionalHttpErrorResponse]="walk().error()" (onClose)="walk().reload()" />
    </qox-card>
  `,
})
export class MissingPackagesComponent {
  readonly walk = input.required<CardWalk<PrepaidFreeunitGroup[]>>();

  protected readonly t = injectTexts('PREPAID.ORDERED.ADDITIONALPACKAGES');
}
