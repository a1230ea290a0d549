/*
 * Splits a zone's units between two kinds of children. Every unit is handed to a bar component,
 * which itself draws nothing for units without a bar, and the same groups go to the unlimited
 * list, which picks out its own. When all units are unlimited, an icon replaces the bars and
 * periods. Null groups leave the host empty.
 */
import { booleanAttribute, Component, computed, input } from '@angular/core';
import { VynIcon } from '@design-system';
import { FreeUnitGroup } from '../usage';
import { hasFreeUnitUsageBar, unitsOf } from './free-units';
import { UsageUnitBarComponent } from './usage-unit-bar.component';
import { UsageUnitPeriodBarComponent } from './usage-unit-period-bar.component';
import { UsageUnlimitedGroupComponent } from './usage-unlimited-group.component';

/** All units of a zone: the limited ones as bars, period by period, then the unlimited ones as a list. */
@Component({
  selector: 'care-usage-unit-group',
  imports: [UsageUnitBarComponent, UsageUnitPeriodBarComponent, UsageUnlimitedGroupComponent, VynIcon],
  template: `
    @if (freeUnitGroups(); as groups) {
      @if (hasAllFreeUnitsUnlimited()) {
        <vyn-icon iconName="icon-thumb-up" size="4" />
      } @else {
        @for (group of groups; track $index) {
          @if (hasPeriodBar(group)) {
            <care-usage-unit-period-bar [remarkText]="group.remark" />
          }
          @for (unit of group.freeunits; track $index) {
            <care-usage-unit-bar [freeUnit]="unit" [isSubPage]="isUsageSubpage()" [linkBar]="isUsageSubpage()" />
          }
        }
      }
      <care-usage-unlimited-group [freeUnitGroups]="groups" [isSubPage]="isUsageSubpage()" />
    }
  `,
  styles: 'vyn-icon { justify-self: center; color: var(--ink); }',
  host: { class: 'usage-list' },
})
export class UsageUnitGroupComponent {
  readonly freeUnitGroups = input<readonly FreeUnitGroup[] | null>();
  /** Units carry their footnotes, and bars lead to the bill portal. */
  readonly isUsageSubpage = input(false, { transform: booleanAttribute });

  /**
   * every() is true for an empty list, so groups without any units take the icon branch as well.
   */
  protected readonly hasAllFreeUnitsUnlimited = computed(() =>
    unitsOf(this.freeUnitGroups()).every(({ unlimited }) => unlimited),
  );

  /**
   * Keeps a period's heading from standing over nothing: a group with only unlimited units, or
   * units of unknown type, draws no bars. This must use the same rule as the bar component.
   */
  protected hasPeriodBar({ freeunits }: FreeUnitGroup): boolean {
    return freeunits.some(hasFreeUnitUsageBar);
  }
}
