import { HttpErrorResponse } from '@angular/common/http';
import { Component, computed, inject, input, linkedSignal, output, signal } from '@angular/core';
import { injectIsSme, sideAnswer } from '@care-core';
import { CARD_KIT, CollapsibleComponent } from '@care-ui';
import { cardFlip, CardState, cardWalk, getProcessErrorState, injectTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { tap } from 'rxjs';
import { DeviceSimStoreService } from '../../devices/sims/device-sim-store.service';
import { injectTexts } from '../../texts/texts';
import { BlockedCallersComponent } from './blocked-callers.component';
import { ReviRevidiService } from './revirevidi.service';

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

  /** Shown until it is closed; the filter can be used without the list. */
  protected readonly callersError = linkedSignal<string, HttpErrorResponse | undefined>({
    source: this.phoneNumber,
    computation: () => undefined,
  });
  protected readonly blockedCaller = sideAnswer(
    this.phoneNumber,
    (phoneNumber) => this.reviRevidiService.getBlockedCaller(phoneNumber),
    {
      ifFailed: (error) => {
        this.onCallersFailed(error);
        return [];
      },
    },
  );

  protected readonly walk = cardWalk({
    subject: this.phoneNumber,
    load: (phoneNumber, again) => this.deviceSimStoreService.checkAndLoadDevicesForMsisdn(phoneNumber, again),
    rest: () => (this.callersError() ? getProcessErrorState(this.callersError()) : CardState.DEFAULT),
  });

  protected readonly flip = cardFlip(this.walk);
  protected readonly isActivated = computed(() => !!this.walk.content()?.spamFilterActive);
  protected readonly change = computed(() => (this.isActivated() ? 'deactivate' : 'activate'));
  /** What the back end answered to the last order. */
  protected readonly wasActivated = signal(false);

  protected confirm(): void {
    const phoneNumber = this.phoneNumber();
    this.walk.order({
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
    this.callersError.set(undefined);
    this.walk.close();
  }

  private onCallersFailed(error: HttpErrorResponse): void {
    this.callersError.set(error);
    if (this.isSme() && error.status === 403) this.onPermissionDenied.emit(false);
  }
}
