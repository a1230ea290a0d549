/*
 * Shows three barrings as a list and lets the customer change them together in an edit mode. The
 * records come from the shared barring card; they are turned into view items for the boxes, and
 * the ticked names are kept aside until saving. On saving, each record is asked for its new value,
 * from the ticks if there are any and otherwise from its present state.
 */
import { Component, computed, input, output } from '@angular/core';
import { CARD_KIT, CloseIconComponent, TimedContentComponent } from '@care-ui';
import { VynInputGroup, VynInputItem } from '@design-system';
import { CardState } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../../texts/texts';
import { barringCard } from '../barring-card';
import { BarringNoticeComponent } from '../barring-notice.component';
import { BarringStatusListComponent } from '../barring-status-list.component';
import { isBarred, MobileBarring, MobileBarringName, MobileBarringSummary } from '../mobile-barring';

/**
 * What a box needs to know of a record: its name as the value, whether it is ticked at first, and
 * whether it is locked.
 */
interface BarringViewItem {
  name: MobileBarringName;
  barred: boolean;
  disabled: boolean;
}

/** Bars calls to premium numbers and to other countries. */
@Component({
  selector: 'care-barring-settings',
  imports: [
    BarringNoticeComponent,
    BarringStatusListComponent,
    CARD_KIT,
    CloseIconComponent,
    TimedContentComponent,
    TranslatePipe,
    VynInputGroup,
    VynInputItem,
  ],
  templateUrl: './barring-settings.component.html',
})
export class BarringSettingsComponent {
  readonly bundleIntegrationId = input.required<string>();
  readonly vcn = input.required<string>();
  readonly barringSummary = input<MobileBarringSummary>();
  readonly currentCardState = input.required<CardState>();
  readonly reload = output();
  readonly saved = output<MobileBarring[]>();

  protected readonly t = injectTexts('CALL_BARRING.BARRING_SETTINGS');
  protected readonly card = barringCard(this, {
    trackingLocation: 'tile-barring-set-settings',
    relevantBarringNames: [
      MobileBarringName.BARRING_0900X_0901X,
      MobileBarringName.BARRING_0906X,
      MobileBarringName.INTERNATIONAL_RESTRICTION,
    ],
  });

  /**
   * The edit mode is a step of the card's walk and not a separate signal, so it belongs to the
   * same course as the card's states.
   */
  protected readonly isEditingEnabled = this.card.walk.ownStep(false);
  protected readonly youthProtectionActive = computed(() => !!this.barringSummary()?.enforceYouthProtection);
  protected readonly isObaActive = computed(() =>
    this.card.barrings().some((barring) => barring.operatorBarringActive),
  );
  /**
   * A box is locked by the operator's barring, or by youth protection if its type is
   * youth-sensitive. With youth protection on, a type that is not youth-sensitive stays open to
   * change unless the operator has barred it.
   */
  protected readonly viewBarrings = computed(() =>
    this.card.barrings().map((barring): BarringViewItem => ({
      name: barring.type.name,
      barred: isBarred(barring),
      disabled: barring.operatorBarringActive || (this.youthProtectionActive() && !!barring.type.isYouthSensitive),
    })),
  );

  /** Undefined until the customer touches a box. */
  private ticked?: MobileBarringName[];
  /**
   * An arrow function keeps its `this` when it is handed on as a callback. The field it fills is
   * no signal, so ticking a box does not recompute the view items.
   */
  protected readonly onUpdateViewBarrings = (ticked: MobileBarringName[]) => (this.ticked = ticked);

  protected onModify(): void {
    // Ticks left from an earlier, cancelled edit would otherwise be saved with the next one.
    this.ticked = undefined;
    this.isEditingEnabled.set(true);
  }

  /** What the operator has barred never counts as the customer's wish. */
  protected onSaveClick(): void {
    // An empty list of ticks differs from undefined: after unticking all boxes, `includes` gives
    // false for each record and all are released, while without a touch `isBarred` keeps the
    // present state.
    this.card.save(
      this.t('ORDER'),
      (barring) => (this.ticked?.includes(barring.type.name) ?? isBarred(barring)) && !barring.operatorBarringActive,
      'save-settings',
    );
  }
}
