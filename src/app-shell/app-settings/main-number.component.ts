/*
 * Lists the mobile lines from the product store and ticks the main number. The store's streams
 * become signals for the template, which prefers the lines, then the loader, then the error. The
 * tick comes from the line tapped during this visit or else from the stored one, and a tap updates
 * both the page and `MainNumberService`.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CarePhoneNumberFormattedPipe, ItemModel, ProductStoreService } from '@care-core';
import { LoaderComponent, ProductsLoadErrorComponent } from '@care-ui';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, EMPTY } from 'rxjs';
import { ChoiceRowComponent } from '../menu/choice-row.component';
import { MainNumberService } from '../settings/main-number.service';

/** Chooses the mobile line that the home page shows. */
@Component({
  selector: 'kiv-main-number',
  imports: [
    CarePhoneNumberFormattedPipe,
    ChoiceRowComponent,
    LoaderComponent,
    ProductsLoadErrorComponent,
    TranslatePipe,
  ],
  template: `
    <div class="sheets column">
      <section class="sheet">
        <h2 class="sheet__title">{{ 'MAIN_NUMBER.HEADER.TITLE' | translate }}</h2>
        <p class="sheet__text">{{ 'MAIN_NUMBER.HEADER.CONTENT' | translate }}</p>
      </section>
      @if (subscriptions()?.length) {
        <section class="sheet" role="group" aria-labelledby="main-number-menu">
          <h2 class="sheet__title" id="main-number-menu">{{ 'MAIN_NUMBER.MENU' | translate }}</h2>
          @for (item of subscriptions(); track item.name) {
            <button kivChoiceRow [checked]="item.name === mainNumber()?.name" (click)="setMainNumber(item)">
              {{ item.name | carePhoneNumberFormatted }}
            </button>
          }
        </section>
      } @else if (isLoading()) {
        <care-loader class="page" />
      } @else if (hasFailed()) {
        <div class="sheet"><care-products-load-error /></div>
      }
    </div>
  `,
})
export class MainNumberComponent {
  private readonly mainNumberService = inject(MainNumberService);
  private readonly productStoreService = inject(ProductStoreService);

  /**
   * Undefined until the store first answers. The template treats this like an empty list, so the
   * loader or the error can show instead.
   */
  protected readonly subscriptions = toSignal(this.productStoreService.selectUnwrappedMobileSubscriptions());
  protected readonly isLoading = toSignal(this.productStoreService.isLoading());
  protected readonly hasFailed = toSignal(this.productStoreService.selectGorvProductsError());

  /** A stored choice that can't be read counts as none: choosing again mends it. */
  private readonly earlierChoice = toSignal(this.mainNumberService.getMainNumber().pipe(catchError(() => EMPTY)));
  /**
   * Stays undefined until the first tap, which lets the stored choice through.
   */
  private readonly choice = signal<ItemModel | undefined>(undefined);
  /**
   * The tapped line wins over the stored one. The template compares names, because the stored line
   * needn't be the same object as the one in the list.
   */
  protected readonly mainNumber = computed(() => this.choice() ?? this.earlierChoice());

  protected setMainNumber(item: ItemModel): void {
    // This moves the tick at once, without relying on `getMainNumber` to emit again after the new
    // choice is stored.
    this.choice.set(item);
    this.mainNumberService.setMainNumber(item);
  }
}
