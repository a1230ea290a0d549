import { computed, inject, OutputEmitterRef, Signal, signal } from '@angular/core';
import { CardState, cardWalk, injectTracker } from '@front-end-library';
import { Observable, of } from 'rxjs';
import { WirelessContractService } from '../contract/wireless-contract.service';
import { MobileBarring, MobileBarringName, MobileBarringSummary, relevantBarrings } from './mobile-barring';

/** Between the page and a card that saves barrings. */
interface BarringCardHost {
  bundleIntegrationId: Signal<string>;
  vcn: Signal<string>;
  barringSummary: Signal<MobileBarringSummary | undefined>;
  currentCardState: Signal<CardState>;
  /** The customer has closed the error of a failed load. */
  reload: OutputEmitterRef<void>;
  /** The page keeps them with the others. */
  saved: OutputEmitterRef<MobileBarring[]>;
}

interface BarringCardOptions {
  trackingLocation: string;
  relevantBarringNames: readonly MobileBarringName[];
  /** Where the card stands once the page has loaded; DEFAULT unless given. */
  rest?: (barrings: MobileBarring[]) => CardState;
  /** What a barring is called in the event of a success; its own name unless given. */
  trackingName?: string;
}

/** What the cards that save barrings share: their records, the order and its events. */
export function barringCard(host: BarringCardHost, options: BarringCardOptions) {
  const wirelessContractService = inject(WirelessContractService);
  const tracker = injectTracker(options.trackingLocation, 'call-barring');
  const barrings = computed(() => relevantBarrings(host.barringSummary(), options.relevantBarringNames));
  const loaderSpinning = signal(false);
  const walk = cardWalk({
    subject: host.bundleIntegrationId,
    rest: () => (host.barringSummary() ? (options.rest?.(barrings()) ?? CardState.DEFAULT) : host.currentCardState()),
  });

  const hasChanged = (edited: MobileBarring[]) =>
    edited.some(
      ({ customerBarringActive }, index) => customerBarringActive !== barrings()[index].customerBarringActive,
    );

  const send = (edited: MobileBarring[]): Observable<unknown> =>
    hasChanged(edited) ? wirelessContractService.saveBarrings(host.bundleIntegrationId(), host.vcn(), edited) : of({});

  const getTrackingTextForBarring = ({ type, customerBarringActive }: MobileBarring) =>
    `${options.trackingName ?? type.name.toLowerCase()}:${customerBarringActive ? 'locked' : 'unlocked'}`;

  return {
    walk,
    tracker,
    barrings,
    /** Set by `care-timed-content`; the outcome waits until the spinner has had its time. */
    loaderSpinning,
    state: computed(() => (loaderSpinning() ? CardState.SPINNER : walk.state())),

    /** Saves copies of all the card's records, each with the wanted setting. The title says what is asked for. */
    save(title: string, isWanted: (barring: MobileBarring) => boolean, trackingLabel: string): void {
      const edited = barrings().map((barring) => ({ ...barring, customerBarringActive: isWanted(barring) }));
      walk.order({
        title,
        send: () => {
          tracker.track('button', trackingLabel);
          return send(edited);
        },
        spinner: false,
        done: () => {
          host.saved.emit(edited);
          tracker.track('view', ['confirmation', ...edited.map(getTrackingTextForBarring)].join(), 'selfCared');
        },
        failed: () => tracker.track('view', 'process_error'),
      });
    },

    onCloseValidationMessage(label: 'close-confirmation' | 'close-error'): void {
      if (walk.state() === CardState.INITIAL_ERROR) host.reload.emit();
      walk.close();
      tracker.track('button', label);
    },
  };
}
