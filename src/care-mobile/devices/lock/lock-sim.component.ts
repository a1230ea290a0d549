/*
 * Takes orders to block or unblock one SIM and checks each against a new reading of the line. An
 * order runs from `onLockClick` through the walk to `changeSim`, which sends it, has the store
 * read the line again and compares the result. `isInDoubt` ties the steps together: it is set once
 * the back end accepts, cleared on success, and decides what closing an error does. The lock that
 * the hub shows lives in the product store and is written only from devices that show the ordered
 * state, even if this card has already failed.
 */
import { Component, computed, ErrorHandler, inject, input, signal } from '@angular/core';
import { ProductStoreService, sideAnswer, skipEmpty, toApiNumber, withSimLock } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { cardFlip, CardState, cardWalk, CardWalk, injectTracker, SESSION_END } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { filter, first, forkJoin, map, Observable, of, switchMap, take, takeUntil, tap } from 'rxjs';
import { injectTexts } from '../../texts/texts';
import { DeviceConfig, MobileDevice } from '../sims/device-config';
import { DeviceSimStoreService } from '../sims/device-sim-store.service';
import { SimStatus, SimStatusService } from '../sims/sim-status.service';

/** Blocks and unblocks a SIM. An order has succeeded only when the network shows what was ordered. */
@Component({
  selector: 'care-lock-sim',
  imports: [CARD_KIT, TranslatePipe],
  templateUrl: './lock-sim.component.html',
})
export class LockSimComponent {
  readonly msisdn = input.required<string>();
  readonly device = input.required<MobileDevice>();

  private readonly simStatusService = inject(SimStatusService);
  private readonly deviceSimStoreService = inject(DeviceSimStoreService);
  private readonly products = inject(ProductStoreService);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly sessionEnd = inject(SESSION_END);

  protected readonly t = injectTexts('MAIN_DEVICE.LOCK_SIM');
  protected readonly tracker = injectTracker('tile-block-sim', 'devices');

  protected readonly walk: CardWalk<SimStatus | null> = cardWalk({
    // Its own subject: the other cards of the SIM need not wait for an order of this one.
    subject: () => `lock ${this.device().iccid}`,
    load: (_, again) => this.loadStatus(again),
    // This has to be a function: `isLocked` is set further down and itself reads this walk.
    rest: () => (this.isLocked() ? CardState.PROCESS_WARNING : CardState.DEFAULT),
  });

  /**
   * Without a status, or with a null one, no order counts as open.
   */
  protected readonly isOpenOrder = computed(() => !!this.walk.content()?.openorders);
  protected readonly isSimBlocked = computed(() => isSimBlockedCheck(this.device()));
  protected readonly isLocked = computed(() => this.isSimBlocked() || this.isOpenOrder());
  protected readonly flip = cardFlip(this.walk);
  private readonly storedDevices = sideAnswer(this.msisdn, (msisdn) =>
    this.deviceSimStoreService.selectStoredDevices(msisdn),
  );
  /** The others may be tablets or watches, which nobody calls a mobile phone. */
  protected readonly isMainDevice = computed(() => this.storedDevices()?.getMainDeviceId() === this.device().iccid);
  protected readonly successKey = signal<'LOCK' | 'LOCK_OTHER' | 'UNLOCK'>('LOCK');
  /** The back end has taken an order that the network has not shown: nobody knows how the SIM stands. */
  private readonly isInDoubt = this.walk.ownStep(false);

  protected onLockClick(unlock: boolean): void {
    const order = this.t(unlock ? 'LOCKED.UNLOCK_SIM' : 'TITLE');
    this.walk.order({
      title: this.deviceSimStoreService.titleOf(order, this.msisdn(), this.device()),
      send: () => {
        this.tracker.track('button', unlock ? 'unblock-sim' : 'block-confirm-order');
        // The sense turns around here: `unlock` names the order, while `changeSim` wants the state
        // that the SIM shall have.
        return this.changeSim(!unlock);
      },
      // The answer to the order replaces the loaded status, so an open order shows without another
      // request.
      update: (_, status) => status,
      done: () => {
        this.isInDoubt.set(false);
        const lockKey = this.isMainDevice() ? 'LOCK' : 'LOCK_OTHER';
        this.successKey.set(unlock ? 'UNLOCK' : lockKey);
        this.tracker.track('view', unlock ? 'unblock-confirmation' : 'block-confirmation', 'selfCared');
      },
    });
  }

  protected closeHint(): void {
    this.tracker.track('button', 'block-confirm-back');
    this.flip.back();
  }

  protected closeValidationMessage(): void {
    // After a doubtful order the card must not offer its old state, so status and line are read
    // again. If the back end never accepted the order, closing is enough.
    if (this.isInDoubt()) this.walk.reload();
    else this.walk.close();
  }

  /** A new try also reads the line anew, which brings this card a new `device`. */
  private loadStatus(again: boolean): Observable<SimStatus | null> {
    // Both must succeed, so a failed reading of the line fails the card too. `forkJoin` waits for
    // completion, hence the `first()`; the first load has `of(null)` in that place and reads only
    // the status.
    return forkJoin([
      this.simStatusService.getSimStatus(toApiNumber(this.msisdn()), this.device().iccid),
      again ? this.deviceSimStoreService.checkAndLoadDevicesForMsisdn(this.msisdn(), true).pipe(first()) : of(null),
    ]).pipe(map(([status]) => status));
  }

  private changeSim(blocked: boolean): Observable<SimStatus | null> {
    const msisdn = this.msisdn();
    // Read before the order goes out, because `device` may change while it runs. The old status
    // lets the store tell a change from a record that is still the same.
    const { iccid, connectivityStatus } = this.device();

    // Only an accepted order leaves a doubt, so a refused one is just reported. The last `tap`
    // sees both kinds of failure, the refused order and the one that was not followed.
    return this.simStatusService.putSimStatus(toApiNumber(msisdn), iccid, blocked).pipe(
      tap({ next: () => this.isInDoubt.set(true), error: (error: unknown) => this.errorHandler.handleError(error) }),
      switchMap((status) =>
        this.deviceSimStoreService.updateDevice(msisdn, iccid, connectivityStatus).pipe(
          map((config) => {
            // A changed status is not yet the ordered one: a SIM that turns "suspended" after a
            // block order ends here as a failure.
            if (!hasFollowed(config, iccid, blocked)) throw new Error('The SIM has not followed the order');
            this.writeLock(config);
            return status;
          }),
        ),
      ),
      tap({ error: () => this.writeLockOnceShown(msisdn, iccid, blocked) }),
    );
  }

  /** An order that has failed here may still be carried out. Once the line's SIMs show it, the hub has to say so too. */
  private writeLockOnceShown(msisdn: string, iccid: string, blocked: boolean): void {
    // Not tied to the life of the card, so it still works after the customer has left. It ends
    // with the first match or with the session.
    this.deviceSimStoreService
      .selectStoredDevices(msisdn)
      .pipe(
        skipEmpty(),
        filter((config) => hasFollowed(config, iccid, blocked)),
        take(1),
        takeUntil(this.sessionEnd),
      )
      .subscribe((config) => this.writeLock(config));
  }

  private writeLock({ msisdn, devices }: DeviceConfig): void {
    // One blocked SIM is enough to lock the line: if 891 is unblocked while 892 stays blocked, the
    // line still counts as locked.
    this.products.write(withSimLock(msisdn, devices.some(isSimBlockedCheck)));
  }
}

const isSimBlockedCheck = ({ connectivityStatus }: MobileDevice) => connectivityStatus === 'blocked';

/**
 * A SIM that is missing has followed neither order. For an unblocking, any status other than
 * "blocked" will do, not just "active".
 */
function hasFollowed(config: DeviceConfig, iccid: string, blocked: boolean): boolean {
  const device = config.getDevice(iccid);
  return !!device && isSimBlockedCheck(device) === blocked;
}
