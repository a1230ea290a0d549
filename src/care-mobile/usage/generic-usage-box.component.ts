/*
 * Frames one area of usage in a card: its units, the link to more data, and its footnotes in the
 * footer. The area goes in as a whole, and its groups are passed on to both the unit list and the
 * link, so these two judge the same units. The setting isUsageSubpage is switched on here, which
 * gives the units their footnote numbers and links.
 */
import { Component, input } from '@angular/core';
import { CARD_KIT, CollapsibleHintComponent } from '@care-ui';
import { CardState } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { UsageBuyPackageLinkComponent } from './bars/usage-buy-package-link.component';
import { UsageUnitGroupComponent } from './bars/usage-unit-group.component';
import { FreeUnitArea } from './usage';

/** One zone or one data package, with its footnotes. */
@Component({
  selector: 'care-generic-usage-box',
  imports: [CARD_KIT, CollapsibleHintComponent, UsageBuyPackageLinkComponent, UsageUnitGroupComponent],
  template: `
    @let area = freeUnitArea();
    <qox-card [currentState]="currentOverallState()" [class.without-footnotes]="!area.disclaimerList?.length">
      <qox-card-title card-title [title]="area.title" cardLocation="SUBPAGE" />

      <ng-container card-content>
        <care-usage-unit-group isUsageSubpage [freeUnitGroups]="area.freeunitGroups" />
        <care-usage-buy-package-link
          trackingProductCategory="mobile-current-usage"
          [freeUnitGroups]="area.freeunitGroups"
        />
      </ng-container>

      <ng-container card-footer>
        <h3 class="sr-only">{{ t('FOOTNOTES_HEADING') }} {{ area.title }}</h3>
        @if (area.disclaimerList?.length) {
          <ul>
            @for (hint of area.disclaimerList; track $index) {
              <li>
                @if (hint.id) {
                  <care-collapsible-hint [nrOfHint]="$index + 1" [disclaimer]="hint.text" />
                }
              </li>
            }
          </ul>
        }
      </ng-container>
    </qox-card>
  `,
  styles: `
    ul {
      margin-bottom: calc(-1 * var(--space-2));
    }

    /* The footer keeps its distance even when only screen readers find something in it. */
    .without-footnotes {
      padding-bottom: calc(var(--inset) - var(--space-4));
    }
  `,
})
export class GenericUsageBoxComponent {
  /**
   * Footnotes are numbered by their place in disclaimerList, not by their id. If the second of
   * three hints has no id, the others still read 1 and 3, so the numbers printed at the units must
   * follow the same order.
   */
  readonly freeUnitArea = input.required<FreeUnitArea>();
  /**
   * Without this input the card stays in its loading state, so a parent that already has the area
   * must pass the state along.
   */
  readonly currentOverallState = input<CardState>('INITIAL_LOADING');

  protected readonly t = injectTexts('USAGES.ARIA');
}
