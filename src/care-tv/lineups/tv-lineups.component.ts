import { Component, computed, inject } from '@angular/core';
import { sideAnswer } from '@care-core';
import { SubpageComponent } from '@care-ui';
import { EMPTY } from 'rxjs';
import { subpageTvProduct, trackTvPage } from '../tv-product';
import { DefaultLineupCardComponent } from './default-lineup-card.component';
import { LineupCardComponent } from './lineup-card.component';
import { LineupCreateCardComponent } from './lineup-create-card.component';
import { LineupStoreService } from './store/lineup-store.service';

const MAX_ALLOWED_LINEUPS = 5;
const TITLE_KEY = 'TV_SUBPAGES.LINEUPS.LINEUP_OVERVIEW.TITLE';

/** The channel lists of a home. The card that creates one also tells that they are loading, or could not be loaded. */
@Component({
  selector: 'care-tv-lineups',
  imports: [DefaultLineupCardComponent, LineupCardComponent, LineupCreateCardComponent, SubpageComponent],
  template: `
    <care-subpage [item]="product()">
      @if (product(); as product) {
        <div class="card-grid">
          <care-default-lineup-card [accountNumber]="product.accountNumber" />
          @if (product.accountNumber; as accountNumber) {
            @for (lineup of lineups(); track lineup.id) {
              <care-lineup-card [lineup]="lineup" [tvItemModel]="product.tvItem" [accountNumber]="accountNumber" />
            }
          }
        </div>
        @if (hasRoom()) {
          <div class="card-grid">
            <care-lineup-create-card [tvItem]="product.tvItem" [accountNumber]="product.accountNumber" />
          </div>
        }
      }
    </care-subpage>
  `,
})
export class TvLineupsComponent {
  private readonly lineUpStoreService = inject(LineupStoreService);

  protected readonly product = subpageTvProduct(TITLE_KEY);
  protected readonly lineups = sideAnswer(
    () => this.product()?.accountNumber,
    (accountNumber) => (accountNumber ? this.lineUpStoreService.getLineUpList(accountNumber) : EMPTY),
  );
  protected readonly hasRoom = computed(() => (this.lineups()?.length ?? 0) < MAX_ALLOWED_LINEUPS);

  constructor() {
    trackTvPage('lineups', () => this.product()?.id);
  }
}
