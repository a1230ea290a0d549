/*
 * Shows a link to the shop's base address when at least one data unit isn't in state OK. The
 * decision is computed from the groups, so the link comes and goes with them, while its look and
 * tracking category are left to the parent.
 */
import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import { HelmdeckUrlFactoryService } from '@care-core';
import { TrackingDirective } from '@front-end-library';
import { injectTexts } from '../../texts/texts';
import { FreeUnitGroup } from '../usage';
import { isData, isLow, unitsOf } from './free-units';

/** The way to more data, while some of it runs low. It ends a card's content and brings its own space above. */
@Component({
  selector: 'care-usage-buy-package-link',
  imports: [TrackingDirective],
  template: `
    @if (shouldShowUrl()) {
      <a
        qoxTracking
        trackingAction="button"
        trackingLocation="tile-usage"
        trackingLabel="buy-datapackages"
        [trackingProductCategory]="trackingProductCategory()"
        [class]="showAsButton() ? 'button' : 'text-link'"
        [href]="linkUrl"
      >
        {{ t('LABEL') }}
      </a>
    }
  `,
  styles: ':host { display: block; } .button { margin-top: var(--space-5); }',
})
export class UsageBuyPackageLinkComponent {
  readonly freeUnitGroups = input<readonly FreeUnitGroup[] | null>();
  readonly showAsButton = input(false, { transform: booleanAttribute });
  readonly trackingProductCategory = input<string | null>();

  protected readonly t = injectTexts('USAGES.ADD.DATA.PACKAGE');
  /**
   * Read once at creation; unlike the visibility it doesn't react to later changes.
   */
  protected readonly linkUrl = inject(HelmdeckUrlFactoryService).returnHelmdeckBaseUrl();
  /**
   * Filtering for data comes first, so call minutes running low don't bring up the link. Groups
   * that are null or empty give false.
   */
  protected readonly shouldShowUrl = computed(() => unitsOf(this.freeUnitGroups()).filter(isData).some(isLow));
}
