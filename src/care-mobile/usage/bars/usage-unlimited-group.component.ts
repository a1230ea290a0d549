/*
 * Gathers the unlimited units of all groups into one list with check marks, without regard to
 * their periods. With none to show, heading and list are both left out.
 */
import { booleanAttribute, Component, computed, input } from '@angular/core';
import { injectTexts } from '../../texts/texts';
import { FreeUnitGroup } from '../usage';
import { unitsOf } from './free-units';
import { UsageFootnoteComponent } from './usage-footnote.component';

@Component({
  selector: 'care-usage-unlimited-group',
  imports: [UsageFootnoteComponent],
  template: `
    @if (unlimitedFreeUnits().length) {
      <p>{{ t('UNLIMITED_UNITS') }}</p>
      <ul class="check-list">
        @for (unit of unlimitedFreeUnits(); track $index) {
          <li>
            <i class="icon icon-check-mark" aria-hidden="true"></i>
            <span>
              {{ unit.name }}
              @if (isSubPage()) {
                <care-usage-footnote [disclaimerIndex]="unit.disclaimerIndex" />
              }
            </span>
          </li>
        }
      </ul>
    }
  `,
  styles: ':host { display: block; } p { margin-bottom: var(--space-1); }',
})
export class UsageUnlimitedGroupComponent {
  readonly freeUnitGroups = input<readonly FreeUnitGroup[] | null>();
  /**
   * Footnote numbers are drawn only when this is set, since the notes they point to have to be on
   * the same page.
   */
  readonly isSubPage = input(false, { transform: booleanAttribute });

  protected readonly t = injectTexts('USAGES');
  /**
   * The type isn't looked at, so an unlimited unit of unknown type is listed here too, though it
   * would get no bar if it were limited.
   */
  protected readonly unlimitedFreeUnits = computed(() =>
    unitsOf(this.freeUnitGroups()).filter(({ unlimited }) => unlimited),
  );
}
