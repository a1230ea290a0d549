import { Component, inject, input, OnInit } from '@angular/core';
import { CARD_KIT } from '@care-ui';
import { injectTexts } from '../texts/texts';
import { LineupStoreService } from './store/lineup-store.service';

/** The operator's own channel list, which nobody can change. */
@Component({
  selector: 'care-default-lineup-card',
  imports: [CARD_KIT],
  template: `
    <qox-card>
      <qox-card-title card-title [title]="t('TITLE')" cardLocation="SUBPAGE" />
      <p card-content>{{ t('DESCRIPTION') }}</p>
    </qox-card>
  `,
})
export class DefaultLineupCardComponent implements OnInit {
  readonly accountNumber = input<string>();

  private readonly lineUpStoreService = inject(LineupStoreService);

  protected readonly t = injectTexts('TV_SUBPAGES.LINEUPS.DEFAULT_LINEUP_CARD');

  /** The channels are asked for early: all other cards need them. */
  ngOnInit(): void {
    const accountNumber = this.accountNumber();
    if (accountNumber) this.lineUpStoreService.getDefaultChannels(accountNumber);
  }
}
