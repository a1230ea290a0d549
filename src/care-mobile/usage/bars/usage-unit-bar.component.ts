import { NgTemplateOutlet } from '@angular/common';
import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import { UrlService } from '@care-core';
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

  protected readonly unit = computed(() => {
    const unit = this.freeUnit();
    return unit && hasFreeUnitUsageBar(unit) ? unit : undefined;
  });
  protected readonly isLow = computed(() => {
    const unit = this.unit();
    return !!unit && isLow(unit);
  });
  protected readonly barWidth = computed(() => calculateBarWidth(this.unit()));
  protected readonly text = computed(() => this.unit()?.text?.replaceAll('colorize', 'span'));

  protected gotoRiloSite(event: Event, address: string): void {
    event.preventDefault();
    this.urlService.navigateToUrl(address);
  }
}

/** Quantities that give no share leave the bar full. */
function calculateBarWidth(unit: FreeUnit | undefined): number {
  const share = (100 / Number(unit?.initialQuantity)) * Number(unit?.remainingQuantity);
  return Number.isFinite(share) ? Math.max(share, 0) : 100;
}
