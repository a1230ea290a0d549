/*
 * Shows the catalogue of further products as sheets, one for each section, with an accordion row
 * for each item. The session context flows through the catalogue function into a signal, and the
 * template draws nothing until the first context has arrived.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { UserStoreService } from '@care-core';
import { VynAccordion } from '@design-system';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { AddProductAccordionItemComponent } from './add-product-accordion-item.component';
import { injectCatalogue } from './catalogue';

/**
 * The number of items is passed to the styles as --rows, so the page does not jump when the
 * accordion is hydrated: three items reserve 60 * 3 - 1 = 179 pixels.
 */
@Component({
  selector: 'care-add-product-subpage',
  imports: [AddProductAccordionItemComponent, TranslatePipe, VynAccordion],
  template: `
    <div class="sheets column">
      @for (section of sections(); track section.titleKey) {
        <section class="sheet">
          <h2 class="sheet__title">{{ section.titleKey | translate }}</h2>
          <vyn-accordion arrowPosition="right" [style.--rows]="section.items.length">
            @for (item of section.items; track item.keyNamespace) {
              <care-add-product-accordion-item [item]="item" />
            }
          </vyn-accordion>
        </section>
      }
    </div>
  `,
  styles: `
    vyn-accordion {
      display: block;
      border: 0;

      /* The place of its rows, until it draws them */
      &:not(.hydrated) {
        min-height: calc(60px * var(--rows) - 1px);
      }
    }

    care-add-product-accordion-item + care-add-product-accordion-item {
      border-top: 1px solid var(--line);
    }
  `,
})
export class AddProductSubpageComponent {
  /**
   * The catalogue function is created once, here in the field initializer, because it injects
   * services. It then runs for each session context, outside any injection context.
   */
  protected readonly sections = toSignal(
    inject(UserStoreService).selectLegacySessionContext().pipe(map(injectCatalogue())),
  );
}
