import { booleanAttribute, Component, computed, input } from '@angular/core';
import { ItemModel } from '@care-core';
import { VynIcon } from '@design-system';
import { TranslatePipe } from '@ngx-translate/core';

/** Warns on a tile: by the icon of one blocked or paused product, or by the number of them. */
@Component({
  selector: 'care-state-icon',
  imports: [TranslatePipe, VynIcon],
  template: `
    @if (isStacked() && totalWarnings() !== 1) {
      <span class="badge badge--message badge--notification highlight">
        <span aria-hidden="true">{{ totalWarnings() }}</span>
        <span class="sr-only">{{ totalWarnings() }} {{ 'PRODUCTLISTING.MOBILES.WARNINGS.ARIA' | translate }}</span>
      </span>
    } @else {
      <vyn-icon
        size="2"
        colorClass="int-orange--active"
        [iconName]="product()?.statusIcon ?? ''"
        [srHint]="hintKey() | translate"
      />
    }
  `,
  styles: `
    :host {
      display: flex;
      justify-content: end;
    }
  `,
})
export class StateIconComponent {
  readonly product = input<Pick<ItemModel, 'status' | 'statusIcon'> | null>();
  /** How many products of a stack are blocked or paused. */
  readonly totalWarnings = input<number | null>();
  readonly isStacked = input(false, { transform: booleanAttribute });

  protected readonly hintKey = computed(() => {
    const status = this.product()?.status.toUpperCase();
    if (!status) return '';
    return this.isStacked()
      ? `PRODUCTLISTING.MOBILES.ONE_OF_THEM_${status}.ARIA`
      : `PRODUCTLISTING.STATUS.${status}.ARIA`;
  });
}
