/*
 * Shows a link that turns a caller's state around, with the date of the present state below it. A
 * record without a purely numeric caller gets no output at all. The component sends no order
 * itself: it only emits `pressed`, and whoever placed it acts on the call. An approval date wins
 * over a blocking date, both in the link and in the line below.
 */
import { Component, computed, input, output } from '@angular/core';
import { CareDatePipe, CarePhoneNumberFormattedPipe } from '@care-core';
import { TrackingDirective } from '@front-end-library';
import { CallRecord } from '../telephony.model';
import { injectTexts } from '../texts/texts';
import { canBlock, isAllowed } from './call';

/** Offers to block or to approve a caller, and says since when the opposite holds. */
@Component({
  selector: 'care-call-function',
  imports: [CareDatePipe, CarePhoneNumberFormattedPipe, TrackingDirective],
  template: `
    @if (canBlock(call())) {
      <button
        type="button"
        class="text-link"
        qoxTracking
        trackingAction="link"
        trackingLabel="call-list"
        (click)="pressed.emit()"
      >
        <span class="sr-only">{{ call().targetPhoneNumber | carePhoneNumberFormatted }}</span>
        {{ linkTitle() }}
      </button>
      @if (call().whitelistedSince || call().blacklistedSince; as since) {
        <p class="text-small text-quiet">
          {{ t(call().whitelistedSince ? 'ALLOWED_SINCE' : 'BLOCKED_SINCE') }}
          {{ since | careDate: 'dd.MM.yyyy, HH:mm' }}
        </p>
      }
    }
  `,
  styles: `
    :host {
      display: block;
    }

    button {
      display: inline-block;
      margin-block: 0;
    }

    p {
      margin-block: calc(-1 * var(--space-2)) var(--space-2);
    }
  `,
})
export class CallFunctionComponent {
  readonly call = input.required<CallRecord>();
  readonly pressed = output<void>();

  /**
   * A template reaches only members of its class, so the imported function is repeated here.
   */
  protected readonly canBlock = canBlock;
  protected readonly t = injectTexts('TELEPHONY_HUB.SUBPAGES.CALL_HISTORY.RECENT_CALLS');
  /**
   * Names the action, not the state: a missed call without dates gives "BLOCK", and the same call
   * with `blacklistedSince` gives "ALLOW".
   */
  protected readonly linkTitle = computed(() => this.t(isAllowed(this.call()) ? 'BLOCK' : 'ALLOW'));
}
