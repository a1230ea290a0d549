/*
 * Shows one type of forwarding for a number, switches it on and off, and lets the customer pick a
 * target and, as rings, a delay. The walk loads the forwarding and shows it at once, while a probe
 * then finds out whether it may be changed. Choices live in their own signals until they are
 * saved, and are filled anew whenever the configuration starts. Switch and save button both build
 * their order in changeTo(), and whatever the app can't set goes to the portal.
 */
import { HttpErrorResponse } from '@angular/common/http';
import { Component, computed, inject, input, linkedSignal, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import {
  CarePhoneNumberFormattedPipe,
  createPhoneNumberModel,
  injectLateLink,
  ProductStoreService,
  requireBavn,
} from '@care-core';
import { CARD_KIT, DropdownMenuComponent, DropdownOptionModel, SwitchTitleComponent } from '@care-ui';
import { CardState, cardWalk, injectTracker, isRefusal } from '@front-end-library';
import { catchError, EMPTY, ignoreElements, map, Observable, startWith, switchMap, tap } from 'rxjs';
import { subjectOf } from '../card-subject';
import { CallForwarding, CallForwardingType } from '../telephony.model';
import { TelephonyService } from '../telephony.service';
import { injectTexts } from '../texts/texts';
import { injectVoipNumbers, VoipItem } from '../voip-item';
import { CallForwardingUrlService } from './call-forwarding-url.service';

/** Stands among the targets for any other number, which only the portal takes. */
const CUSTOM = 'custom';
/**
 * Rings are what is sent, seconds are what is shown: 2, 3, 5 and 10 rings appear as 8, 12, 20 and
 * 40 seconds.
 */
const RINGS = [2, 3, 5, 10];
const DEFAULT_RINGS = 3;
const SECONDS_PER_RING = 4;

/** One forwarding of a number: whether it is on, and to which of the customer's own numbers it leads. */
@Component({
  selector: 'care-call-forwarding-config-card',
  imports: [CARD_KIT, CarePhoneNumberFormattedPipe, DropdownMenuComponent, SwitchTitleComponent],
  templateUrl: './call-forwarding-config-card.component.html',
})
export class CallForwardingConfigCardComponent {
  readonly item = input.required<VoipItem>();
  readonly type = input.required<Exclude<CallForwardingType, 'UNCONDITIONAL'>>();

  private readonly telephonyService = inject(TelephonyService);
  private readonly callForwardingUrlService = inject(CallForwardingUrlService);
  private readonly phoneNumberPipe = inject(CarePhoneNumberFormattedPipe);
  private readonly open = injectLateLink();
  /**
   * Undefined until the store first emits, and until then no mobiles are offered.
   */
  private readonly mobiles = toSignal(inject(ProductStoreService).selectUnwrappedMobileSubscriptions());
  private readonly voipNumbers = injectVoipNumbers();

  protected readonly t = injectTexts('TELEPHONY_HUB.SUBPAGES.CALL_FORWARDING');
  /**
   * Passed as a function because the required input has no value yet while the fields are being
   * set up, and reading it now would throw.
   */
  protected readonly tracker = injectTracker(() => `tile-${this.type()}-call-forwarding`, 'telephony-callforwarding');

  protected readonly walk = cardWalk({
    subject: () => subjectOf('forwardings', this.item().phoneNumber),
    load: () => this.loadForwarding(this.item()),
    rest: () => CardState.PROCESS_START,
  });

  /** Undefined until it is known. */
  private readonly permission = linkedSignal<string, boolean | undefined>({
    // A different phone number makes the answer unknown again, while reloading the same number
    // keeps the last one.
    source: () => this.item().phoneNumber,
    computation: () => undefined,
  });
  /**
   * Unknown counts as allowed, so the card doesn't start out locked while the probe is running.
   */
  protected readonly permissionToToggle = computed(() => this.permission() ?? true);
  /**
   * Holds a phone number, CUSTOM for the portal entry, or undefined when there is no target to
   * preselect.
   */
  private readonly selectedNumber = signal<string | undefined>(undefined);
  private readonly selectedNoOfRings = signal(DEFAULT_RINGS);
  protected readonly isCustomChosen = computed(() => this.selectedNumber() === CUSTOM);

  private readonly voxiloNumber = computed(() => createPhoneNumberModel(this.item().phoneNumber).voxiloPhoneNumber);
  private readonly otherNumbers = computed(() => {
    const mobileNumbers = this.mobiles()?.map(({ name }) => name) ?? [];
    // The own number is left out by comparing strings exactly, so this works for numbers written
    // in the same form as the item's.
    return [...mobileNumbers, ...this.voipNumbers()].filter((number) => number !== this.item().phoneNumber);
  });

  /**
   * A number without a mailbox gets an empty value there, and the filter at the end removes that
   * entry.
   */
  private readonly targets = computed(() =>
    [
      { value: this.voxiloNumber() ?? '', label: 'VOXILO' },
      ...this.otherNumbers().map((value) => ({ value, label: this.phoneNumberPipe.transform(value, true) })),
      { value: CUSTOM, label: this.t('ENTER_CUSTOM_NUMBER') },
    ].filter(({ value }) => value),
  );
  /**
   * Menu values are strings, so the rings are turned into text here and back into a number when
   * one is picked.
   */
  private readonly delays = computed(() =>
    RINGS.map((rings) => ({
      value: String(rings),
      label: `${rings * SECONDS_PER_RING} ${this.t('NO_ANSWER.SECONDS')}`,
    })),
  );

  protected readonly numberOptions = computed(() => select(this.targets(), this.selectedNumber()));
  protected readonly noOfRingsOptions = computed(() => select(this.delays(), String(this.selectedNoOfRings())));

  protected toggleForwarding(): void {
    // Takes target and rings from the walk's content and not from the selection, so a choice that
    // was never saved can't slip into a mere switching on or off.
    const { active, targetPhoneNumber, numberOfRings } = this.walk.content() ?? {};
    if (!targetPhoneNumber) return;
    const order = active ? 'DEACTIVATE' : 'ACTIVATE';
    this.walk.order({ ...this.changeTo(order, !active, targetPhoneNumber, numberOfRings), spinner: false });
  }

  protected startCallForwardingConfiguration(): void {
    // Where the customer may not change the forwarding, the same button leads to the portal and
    // the card stays as it is.
    if (!this.permissionToToggle()) return this.goToDorva();

    const { targetPhoneNumber, numberOfRings } = this.walk.content() ?? {};
    // With || an empty target falls through to the mailbox as well, and 0 rings become the default
    // of 3. Setting both signals here also discards what was picked earlier but not saved.
    this.selectedNumber.set(targetPhoneNumber || this.voxiloNumber() || undefined);
    this.selectedNoOfRings.set(numberOfRings || DEFAULT_RINGS);
    this.walk.goTo(CardState.PROCESS_CHOOSE);
  }

  protected onNumberChangeTypeSelect(value: unknown): void {
    // Anything but a string leaves the selection untouched, so a menu event without a value can't
    // wipe out the target.
    if (typeof value === 'string') this.selectedNumber.set(value);
  }

  protected onNoOfRingsChangeTypeSelect(value: unknown): void {
    if (typeof value === 'string') this.selectedNoOfRings.set(Number(value));
  }

  protected onNextClicked(): void {
    const target = this.selectedNumber();
    // CUSTOM has to be caught first, since it would also pass the check below and be ordered as if
    // it were a phone number. Without a target nothing happens.
    if (target === CUSTOM) this.goToDorva();
    else if (target) this.walk.order(this.changeTo('CHANGE', true, target, this.selectedNoOfRings()));
  }

  /** The card shows the forwarding at once, and learns afterwards whether the customer may change it. */
  private loadForwarding(item: VoipItem): Observable<CallForwarding | undefined> {
    // The probe emits no values, so startWith makes the forwarding the single value of this
    // stream, delivered before the probe has answered. A type that isn't listed is delivered as
    // undefined.
    return this.telephonyService.getCallForwardings(requireBavn(item.bavn), item.phoneNumber).pipe(
      map((forwardings) => forwardings.find(({ type }) => type === this.type())),
      switchMap((forwarding) => this.probePermission(item, forwarding).pipe(startWith(forwarding))),
    );
  }

  /**
   * Writes its finding into the permission signal and emits nothing. It must not fail either, as
   * an error here would break a load that has already succeeded.
   */
  private probePermission(
    { bavn, assetId, phoneNumber }: VoipItem,
    forwarding: CallForwarding | undefined,
  ): Observable<never> {
    // Without a target there is nothing to ask about. A listed forwarding may then be configured,
    // and one that isn't listed is left to the portal.
    if (!forwarding?.targetPhoneNumber) {
      this.permission.set(!!forwarding);
      return EMPTY;
    }

    const { type, active, targetPhoneNumber, numberOfRings } = forwarding;
    // Asks about the opposite of the present state, the change the switch would make: an inactive
    // forwarding is probed with true.
    return this.telephonyService
      .checkCallForwardingUpdatePermission(bavn, assetId, phoneNumber, type, !active, targetPhoneNumber, numberOfRings)
      .pipe(
        tap(() => this.permission.set(true)),
        ignoreElements(),
        catchError((error: HttpErrorResponse) => {
          // A refusal gives false. Any other error says nothing about permission, so a known true
          // survives it, but an unknown one becomes false. A failed first probe therefore locks
          // the card, and a failed later one leaves it open.
          this.permission.update((known) => !isRefusal(error) && !!known);
          return EMPTY;
        }),
      );
  }

  /**
   * Collects title, request and resulting content from the same values, so that what the card
   * shows after success matches what was sent.
   */
  private changeTo(
    order: 'ACTIVATE' | 'CHANGE' | 'DEACTIVATE',
    active: boolean,
    targetPhoneNumber: string,
    numberOfRings: number | undefined,
  ) {
    const { bavn, assetId, phoneNumber } = this.item();
    const type = this.type();
    // The const assertion makes this a tuple, without which it could not be spread into the
    // separate parameters of the service.
    const change = [assetId, phoneNumber, type, active, targetPhoneNumber, numberOfRings] as const;
    return {
      title: `${this.t(`ORDER.${order}`)} – ${this.t(`${type}.CARD_TITLE`)}`,
      send: () => this.telephonyService.updateCallForwarding(requireBavn(bavn), ...change),
      // Replaces the whole content instead of merging, so the rings just ordered are the ones the
      // next toggle sends.
      update: () => ({ type, active, targetPhoneNumber, numberOfRings }),
    };
  }

  private goToDorva(): void {
    // Unavailable has a portal page of its own, and the other types share the scheduler page.
    if (this.type() === CallForwardingType.Unavailable) this.redirectToRemainAvailablePage();
    else this.redirectToSchedulerPage();
  }

  private redirectToRemainAvailablePage(): void {
    this.tracker.track('button', 'extended_settings_custom_number_remain_available');
    this.open(this.callForwardingUrlService.createRemainAvailableUrl());
  }

  private redirectToSchedulerPage(): void {
    this.tracker.track('button', 'extended_settings_custom_number');
    this.open(this.callForwardingUrlService.createSchedulerUrl(this.item()));
  }
}

/**
 * Copies the matching option and passes the others on unchanged. Undefined matches none of them,
 * so nothing is marked.
 */
const select = (options: DropdownOptionModel[], value: string | undefined) =>
  options.map((option) => (option.value === value ? { ...option, selected: true } : option));
