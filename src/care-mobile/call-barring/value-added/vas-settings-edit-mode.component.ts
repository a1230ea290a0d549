import { Component, computed, CUSTOM_ELEMENTS_SCHEMA, input, linkedSignal, output } from '@angular/core';
import { CloseIconComponent, CollapsibleComponent } from '@care-ui';
import { AriaSetFocusOnInitDirective } from '@front-end-library';
import { injectTexts } from '../../texts/texts';
import { BarringNoticeComponent } from '../barring-notice.component';
import { MobileBarring } from '../mobile-barring';
import { createViewBarrings, findVasBarrings, VasBarringAction } from './vas-barring';

const DETAILS = [
  { title: 'ADULT_ENTERTAINMENT.TITLE', items: ['ADULT_ENTERTAINMENT.6XX', 'ADULT_ENTERTAINMENT.TILLO'] },
  {
    title: 'MOBILE_PAYMENT.TITLE',
    items: ['MOBILE_PAYMENT.VALUE_ADDED_SERVICES', 'MOBILE_PAYMENT.TILLO', 'MOBILE_PAYMENT.MARVOPAY'],
  },
  {
    title: 'EXAMPLES.TITLE',
    items: [
      'EXAMPLES.APPLE_ITUNES',
      'EXAMPLES.GOOGLE_PLAYSTORE',
      'EXAMPLES.IN_APP',
      'EXAMPLES.NETFLIX',
      'EXAMPLES.ONLINE_GAMES',
      'EXAMPLES.SONY_PLAYSTORE',
      'EXAMPLES.SELECTA',
    ],
  },
] as const;

/** The choice between barring nothing, adult entertainment, or mobile payments as well. */
@Component({
  selector: 'care-vas-settings-edit-mode',
  imports: [AriaSetFocusOnInitDirective, BarringNoticeComponent, CloseIconComponent, CollapsibleComponent],
  templateUrl: './vas-settings-edit-mode.component.html',
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
})
export class VasSettingsEditModeComponent {
  readonly relevantOriginalBarrings = input.required<readonly MobileBarring[]>();
  readonly isYouthProtectionActive = input(false);
  readonly isRequestLoading = input(false);
  readonly onCancelEditMode = output();
  readonly onSaveBarrings = output<VasBarringAction | undefined>();

  protected readonly DETAILS = DETAILS;
  protected readonly t = injectTexts('CALL_BARRING.VAS_SETTINGS');

  protected readonly isObaAdultActive = computed(
    () => findVasBarrings(this.relevantOriginalBarrings()).adult?.operatorBarringActive,
  );
  protected readonly viewBarrings = computed(() =>
    createViewBarrings(this.relevantOriginalBarrings(), this.isYouthProtectionActive()),
  );
  protected readonly viewBarringSelection = linkedSignal(
    () => this.viewBarrings().find(({ preselected, disabled }) => preselected && !disabled)?.action,
  );

  protected readonly onChangeBarringSelectionCallback = (actions: VasBarringAction[]) => {
    if (actions.length) this.viewBarringSelection.set(actions[0]);
  };
}
