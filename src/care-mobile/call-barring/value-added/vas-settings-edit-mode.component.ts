/*
 * Offers the three choices for value-added services and reports the one to be saved to its parent,
 * without saving anything itself. The choices are computed from the parent's records and the youth
 * protection flag. The selection shown is the customer's own choice if there is one, and otherwise
 * the preselected choice that is not locked.
 */
import { Component, computed, input, output, signal } from '@angular/core';
import { CloseIconComponent, CollapsibleComponent } from '@care-ui';
import { VynInputGroup, VynInputItem } from '@design-system';
import { AriaSetFocusOnInitDirective } from '@front-end-library';
import { injectTexts } from '../../texts/texts';
import { BarringNoticeComponent } from '../barring-notice.component';
import { MobileBarring } from '../mobile-barring';
import { createViewBarrings, findVasBarrings, VasBarringAction } from './vas-barring';

/**
 * Headings and entries of the explanatory lists, as text keys without the prefix that `t` is set
 * up with.
 */
const DETAILS = [
  {
    title: 'DETAILS.ADULT_ENTERTAINMENT.TITLE',
    items: ['DETAILS.ADULT_ENTERTAINMENT.6XX', 'DETAILS.ADULT_ENTERTAINMENT.TILLO'],
  },
  {
    title: 'DETAILS.MOBILE_PAYMENT.TITLE',
    items: [
      'DETAILS.MOBILE_PAYMENT.VALUE_ADDED_SERVICES',
      'DETAILS.MOBILE_PAYMENT.TILLO',
      'DETAILS.MOBILE_PAYMENT.MARVOPAY',
    ],
  },
  {
    title: 'DETAILS.EXAMPLES.TITLE',
    items: [
      'DETAILS.EXAMPLES.APPLE_ITUNES',
      'DETAILS.EXAMPLES.GOOGLE_PLAYSTORE',
      'DETAILS.EXAMPLES.IN_APP',
      'DETAILS.EXAMPLES.NETFLIX',
      'DETAILS.EXAMPLES.ONLINE_GAMES',
      'DETAILS.EXAMPLES.SONY_PLAYSTORE',
      'DETAILS.EXAMPLES.SELECTA',
    ],
  },
] as const;

/** The choice between barring nothing, adult entertainment, or mobile payments as well. */
@Component({
  selector: 'care-vas-settings-edit-mode',
  imports: [
    AriaSetFocusOnInitDirective,
    BarringNoticeComponent,
    CloseIconComponent,
    CollapsibleComponent,
    VynInputGroup,
    VynInputItem,
  ],
  templateUrl: './vas-settings-edit-mode.component.html',
})
export class VasSettingsEditModeComponent {
  readonly relevantOriginalBarrings = input.required<readonly MobileBarring[]>();
  readonly isYouthProtectionActive = input(false);
  readonly isRequestLoading = input(false);
  readonly onCancelEditMode = output();
  /**
   * May carry undefined, which the parent takes as a wish to leave both records as they are.
   */
  readonly onSaveBarrings = output<VasBarringAction | undefined>();

  /**
   * A template sees only members of its class, so the constant is passed through here.
   */
  protected readonly DETAILS = DETAILS;
  protected readonly t = injectTexts('CALL_BARRING.VAS_SETTINGS');

  /**
   * Undefined rather than false when there is no adult record; both count as not barred by the
   * operator.
   */
  protected readonly isObaAdultActive = computed(
    () => findVasBarrings(this.relevantOriginalBarrings()).adult?.operatorBarringActive,
  );
  protected readonly viewBarrings = computed(() =>
    createViewBarrings(this.relevantOriginalBarrings(), this.isYouthProtectionActive()),
  );
  /** Undefined until the customer chooses. It outlives new barrings, which come when another card has saved. */
  private readonly chosen = signal<VasBarringAction | undefined>(undefined);
  /**
   * A locked choice is never taken from the preselection. With youth protection on and neither
   * record barred, "nothing" is preselected but locked, so the result is undefined until the
   * customer chooses.
   */
  protected readonly viewBarringSelection = computed(
    () => this.chosen() ?? this.viewBarrings().find(({ preselected, disabled }) => preselected && !disabled)?.action,
  );

  /**
   * The input group reports a list, though just one choice counts, so the first entry is taken. An
   * empty list is ignored and the earlier choice stays.
   */
  protected readonly onChangeBarringSelectionCallback = (actions: VasBarringAction[]) => {
    if (actions.length) this.chosen.set(actions[0]);
  };
}
