import { NgTemplateOutlet } from '@angular/common';
import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import { UrlService, VALUE_NOT_AVAILABLE_MESSAGE } from '@care-core';
import { injectTexts } from '../../texts/texts';
import { FreeUnit } from '../usage';
import { hasFreeUnitUsageBar, isLow } from './free-units';
import { UsageFootnoteComponent } from './usage-footnote.component';

/** What is left of one limited unit. For any other unit it draws nothing. */
@Component({
  selector: 'care-usage-unit-bar',
  imports: [NgTemplateOutlet, UsageFootnoteComponent],
  templateUrl: './usage-unit-bar.component.html',
  styles: `
    :host {
      display: block;
    }

    /* A long name is cut, the number of its footnote isn't. */
    .title {
      display: flex;
      gap: var(--space-1);
    }
  `,
  host: { '[class.usage--low]': 'isLow()', '[style.--left-share.%]': 'barWidth()' },
})
export class UsageUnitBarComponent {
  readonly freeUnit = input<FreeUnit | null>();
  /** The number of its footnote is drawn. */
  readonly isSubPage = input(false, { transform: booleanAttribute });
  /** A tap opens the unit's page in the bill portal. */
  readonly linkBar = input(false, { transform: booleanAttribute });

  private readonly urlService = inject(UrlService);
  private readonly t = injectTexts();

  protected readonly unit = computed(() => {
    const unit = this.freeUnit();
    return unit && hasFreeUnitUsageBar(unit) ? unit : undefined;
  });
  protected readonly isLow = computed(() => {
    const unit = this.unit();
    return !!unit && isLow(unit);
  });
  protected readonly barWidth = computed(() => calculateBarWidth(this.unit()));
  protected readonly hasBar = computed(() => this.barWidth() !== undefined);
  protected readonly text = computed(() => {
    const textWithoutRest = this.hasBar() ? '' : this.t(VALUE_NOT_AVAILABLE_MESSAGE);
    return this.unit()?.text?.replaceAll('colorize', 'span') || textWithoutRest;
  });

  protected gotoRiloSite(event: Event, address: string): void {
    event.preventDefault();
    this.urlService.navigateToUrl(address);
  }
}

/** Quantities that give no share leave the bar full. In a prepaid package they say that the rest is unknown: no bar. */
function calculateBarWidth(freeUnit: FreeUnit | undefined): number | undefined {
  const share = (100 / Number(freeUnit?.initialQuantity)) * Number(freeUnit?.remainingQuantity);
  if (Number.isFinite(share)) return Math.max(share, 0);
  const isPrepaid = !freeUnit?.unit;
  return isPrepaid ? undefined : 100;
}
