import { Component, computed, inject } from '@angular/core';
import { sideAnswer } from '@care-core';
import { CARD_KIT, SubpageComponent } from '@care-ui';
import { EMPTY } from 'rxjs';
import { injectTexts } from '../texts/texts';
import { subpageTvProduct, trackTvPage } from '../tv-product';
import { DefaultLineupCardComponent } from './default-lineup-card.component';
import { LineupCardComponent } from './lineup-card.component';
import { LineupCreateCardComponent } from './lineup-create-card.component';
import { LineupStoreService } from './store/lineup-store.service';

const MAX_ALLOWED_LINEUPS = 5;
const TITLE_KEY = 'TV_SUBPAGES.LINEUPS.LINEUP_OVERVIEW.TITLE';

/** The channel lists of a home. The card that creates one comes with them, and tells when they could not be loaded. */
@Component({
  selector: 'care-tv-lineups',
  imports: [CARD_KIT, DefaultLineupCardComponent, LineupCardComponent, LineupCreateCardComponent, SubpageComponent],
  template: `
    <care-subpage [item]="product()">
      @if (product(); as product) {
        @let isLoading = !!product.accountNumber && !lineups();
        <div class="card-grid">
          <care-default-lineup-card [accountNumber]="product.accountNumber" />
          @if (product.accountNumber; as accountNumber) {
            @for (lineup of lineups(); track lineup.id) {
              <care-lineup-card [lineup]="lineup" [tvItemModel]="product.tvItem" [accountNumber]="accountNumber" />
            }
          }
          @if (isLoading) {
            <qox-card currentState="INITIAL_LOADING">
              <qox-card-title card-title [title]="t('TITLE')" cardLocation="SUBPAGE" />
            </qox-card>
          }
        </div>
        @if (room() > 0) {
          <div class="card-grid" [hidden]="isLoading">
            <care-lineup-create-card
              [tvItem]="product.tvItem"
              [accountNumber]="product.accountNumber"
              [room]="room()"
            />
          </div>
        }
      }
    </care-subpage>
  `,
})
export class TvLineupsComponent {
  private readonly lineUpStoreService = inject(LineupStoreService);

  protected readonly t = injectTexts('TV_SUBPAGES.LINEUPS.LINEUP_OVERVIEW');
  protected readonly product = subpageTvProduct(TITLE_KEY);
  protected readonly lineups = sideAnswer(
    () => this.product()?.accountNumber,
    (accountNumber) => (accountNumber ? this.lineUpStoreService.getLineUpList(accountNumber) : EMPTY),
  );
  protected readonly room = computed(() => MAX_ALLOWED_LINEUPS - (this.lineups()?.length ?? 0));

  constructor() {
    trackTvPage('lineups', () => this.product()?.id);
  }
}
