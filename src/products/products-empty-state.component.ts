import { Component, computed, inject } from '@angular/core';
import { RouterLink } from '@angular/router';
import { LinkService } from '@app-shell';
import { TranslatePipe } from '@ngx-translate/core';

/** For a customer who has nothing yet, or misses something. */
@Component({
  selector: 'kiv-products-empty-state',
  imports: [RouterLink, TranslatePipe],
  template: `
    <section class="sheet statement">
      <span class="statement__icon"><i class="icon icon-robot-surprized" aria-hidden="true"></i></span>
      <h2>{{ 'PRODUCTLISTING.NO_PRODUCTS' | translate }}</h2>
      <a class="button" routerLink="/products/add-product">{{ 'PRODUCTLISTING.ADD_PRODUCT' | translate }}</a>
    </section>
    <section class="sheet column">
      <h2 class="sheet__title">{{ 'HELP.FIND_ANSWER' | translate }}</h2>
      <a class="row" [href]="helpUrl()">
        <i class="icon icon--s2 icon-lifesaver" aria-hidden="true"></i>
        <span class="row__text">
          <span class="row__title">{{ 'PRODUCTLISTING.PRODUCTS_NOT_VISIBLE' | translate }}</span>
        </span>
        <i class="icon chevron icon-chevron-small-right" aria-hidden="true"></i>
      </a>
    </section>
  `,
  styles: '.statement h2 { font: var(--type-heading); }',
})
export class ProductsEmptyStateComponent {
  private readonly linkService = inject(LinkService);
  protected readonly helpUrl = computed(() => this.linkService.getLink('PRODUCTS', 'PRODUCTS_NOT_VISIBLE'));
}
