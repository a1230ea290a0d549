import { HttpErrorResponse } from '@angular/common/http';
import { Component, computed, effect, inject, input, linkedSignal, output, signal } from '@angular/core';
import { injectIsSme, sideAnswer } from '@care-core';
import { CARD_KIT, CollapsibleComponent } from '@care-ui';
import { cardFlip, CardState, cardWalk, getProcessErrorState, injectTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { map, tap } from 'rxjs';
import { DeviceSimStoreService } from '../../devices/sims/device-sim-store.service';
import { injectTexts } from '../../texts/texts';
import { BlockedCallersComponent } from './blocked-callers.component';
import { BlockedCaller, ReviRevidiService } from './revirevidi.service';

interface Callers {
  list: BlockedCaller[];
  /** Why the list is missing. */
  error?: HttpErrorResponse;
}

/** Switches the filter against advertising calls, and lists whom it has kept away. */
@Component({
  selector: 'care-revirevidi',
  imports: [BlockedCallersComponent, CARD_KIT, CollapsibleComponent, TranslatePipe],
  templateUrl: './revirevidi.component.html',
})
export class ReviRevidiComponent {
  readonly phoneNumber = input.required<string>();
  /** Says false when a business customer may not use the filter. */
  readonly onPermissionDenied = output<boolean>();

  private readonly reviRevidiService = inject(ReviRevidiService);
  private readonly deviceSimStoreService = inject(DeviceSimStoreService);
  private readonly isSme = injectIsSme();

  protected readonly t = injectTexts('CALL_BARRING.REVIREVIDI');
  protected readonly confirmation = injectTexts('MAIN_DEVICE.LOCK_SIM.UNLOCKED');
  protected readonly tracker = injectTracker('tile-revirevidi', 'call-barring');

  private readonly callers = sideAnswer(
    this.phoneNumber,
    (phoneNumber) => this.reviRevidiService.getBlockedCaller(phoneNumber).pipe(map((list): Callers => ({ list }))),
    { ifFailed: (error): Callers => ({ list: [], error }) },
  );
  protected readonly blockedCaller = computed(() => this.callers()?.list ?? []);
  /** The filter can be used without the list, once the customer has closed its error. */
  private readonly hasClosedError = linkedSignal({ source: this.phoneNumber, computation: () => false });
  protected readonly callersError = computed(() => (this.hasClosedError() ? undefined : this.callers()?.error));

  protected readonly walk = cardWalk({
    subject: () => `filter ${this.phoneNumber()}`,
    load: (_, again) => this.deviceSimStoreService.checkAndLoadDevicesForMsisdn(this.phoneNumber(), again),
    rest: () => (this.callersError() ? getProcessErrorState(this.callersError()) : CardState.DEFAULT),
  });

  protected readonly flip = cardFlip(this.walk);
  protected readonly isActivated = computed(() => !!this.walk.content()?.spamFilterActive);
  protected readonly change = computed(() => (this.isActivated() ? 'deactivate' : 'activate'));
  /** What the back end answered to the last order. */
  protected readonly wasActivated = signal(false);

  constructor() {
    effect(() => {
      if (this.isSme() && this.callers()?.error?.status === 403) this.onPermissionDenied.emit(false);
    });
  }

  protected confirm(): void {
    const phoneNumber = this.phoneNumber();
    this.walk.order({
      title: this.t(this.isActivated() ? 'ACTION.DEACTIVATE_CONFIRM' : 'ACTION.ACTIVATE_CONFIRM'),
      send: () => {
        this.tracker.track('button', `${this.change()}-confirm-order`);
        return this.reviRevidiService
          .putReviRevidiState(phoneNumber, !this.isActivated())
          .pipe(tap(({ active }) => this.deviceSimStoreService.setSpamFilterActive(phoneNumber, active)));
      },
      done: ({ active }) => this.wasActivated.set(active),
    });
  }

  protected close(): void {
    if (this.callersError()) this.hasClosedError.set(true);
    this.walk.close();
  }
}
