/*
 * Draws one offer of the catalogue as an accordion row: a title, its bullet points and its links.
 * The item carries only short text keys, which are completed with its namespace before
 * translation. A click on a link is tracked and then handed to the URL service, which opens the
 * address in the same window or in a new tab.
 */
import { Component, inject, input } from '@angular/core';
import { UrlService } from '@care-core';
import { VynAccordionItem, VynAccordionItemBody, VynAccordionItemHeader } from '@design-system';
import { injectTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { AddProductItemModel, AddProductLinkModel } from './catalogue';

/**
 * The empty href keeps the links reachable by keyboard. Its default action has to be prevented, or
 * the click would also load the current address again. An item without bullet points gets no list
 * at all, rather than an empty one.
 */
@Component({
  selector: 'care-add-product-accordion-item',
  imports: [TranslatePipe, VynAccordionItem, VynAccordionItemBody, VynAccordionItemHeader],
  template: `
    <vyn-accordion-item>
      <vyn-accordion-item-header role="heading" aria-level="3">
        <span class="row__title">{{ resolveKey(item().titleKey) | translate }}</span>
      </vyn-accordion-item-header>
      <vyn-accordion-item-body>
        <div class="offer">
          @if (item().descriptionKeys.length) {
            <ul class="bullet-list">
              @for (key of item().descriptionKeys; track key) {
                <li>{{ resolveKey(key) | translate }}</li>
              }
            </ul>
          }
          <div>
            @for (link of item().links; track link.titleKey) {
              <a class="text-link text-link--between" href="" (click)="$event.preventDefault(); onLinkClick(link)">
                {{ resolveKey(link.titleKey) | translate }}
              </a>
            }
          </div>
        </div>
      </vyn-accordion-item-body>
    </vyn-accordion-item>
  `,
  styleUrl: './add-product-accordion-item.component.scss',
})
export class AddProductAccordionItemComponent {
  readonly item = input.required<AddProductItemModel>();

  private readonly urlService = inject(UrlService);
  private readonly tracker = injectTracker('add-product-subpage', 'link');

  /**
   * For an item with the namespace "A.HELP.FIXORA" the suffix "BULLET1" becomes
   * "A.HELP.FIXORA.BULLET1".
   */
  protected resolveKey(suffix: string): string {
    return `${this.item().keyNamespace}.${suffix}`;
  }

  /**
   * Tracking comes first, so the click is reported before the navigation starts.
   */
  protected onLinkClick({ titleKey, url, isOpenInSameWindow }: AddProductLinkModel): void {
    this.tracker.track('link', titleKey);
    if (isOpenInSameWindow) this.urlService.navigateToUrl(url);
    else this.urlService.navigateToUrlInNewTab(url);
  }
}
