/*
 * Shows one TV box with its features and its status, which the customer can have renewed. Two
 * sources write the status through one subscription: reads of the last known status, restarted
 * when the account or box changes, and answers to the customer's own request, which arrive through
 * freshStatus. Such an answer also ends a running read, so an older status can't overwrite it.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import { takeUntilDestroyed, toObservable } from '@angular/core/rxjs-interop';
import { UrlService } from '@care-core';
import { CARD_KIT, CollapsibleComponent } from '@care-ui';
import { cardWalk, CUSTOMER_BACK, injectTracker, isSame, keepFresh } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, mergeWith, of, startWith, Subject, switchMap, takeUntil } from 'rxjs';
import { injectTechSupportUrl } from '../tech-support-url';
import { injectTexts } from '../texts/texts';
import { BoxHeartbeat, TvStatusService } from '../tv-status.service';
import { SettopBox } from './settop-box.service';

const NEWEST_MODEL = 'VX4000';
const KNOWN_MODELS = [NEWEST_MODEL, 'VX3300', 'VX3100'] as const;

/** One TV box: whether it answers, and what it can do. */
@Component({
  selector: 'care-settop-box-card',
  imports: [CARD_KIT, CollapsibleComponent, TranslatePipe],
  templateUrl: './settop-box-card.component.html',
  styleUrl: './settop-box-card.component.scss',
})
export class SettopBoxCardComponent {
  readonly bavn = input.required<string>();
  readonly settopBox = input.required<SettopBox>();
  readonly index = input.required<number>();

  private readonly tvStatusService = inject(TvStatusService);
  private readonly urlService = inject(UrlService);

  protected readonly t = injectTexts('TV_SUBPAGES.BOX_INVENTORY.BOX_OVERVIEW');
  protected readonly tracker = injectTracker(() => `tile-tv-box-${this.settopBox().model}`, 'box-inventory');
  protected readonly techSupportUrl = injectTechSupportUrl();
  protected readonly walk = cardWalk({ subject: () => this.settopBox().stbId });

  protected readonly settopBoxModel = computed(() => getSettopBoxModel(this.settopBox()));
  protected readonly isReplaceable = computed(() => this.settopBox().model !== NEWEST_MODEL);
  protected readonly features = computed(() => {
    // A box may come without capabilities. The empty object then leaves the four values undefined,
    // and the features are still listed, just not as available.
    const { uhd, netflix, voiceSearch, voiceAssistant } = this.settopBox().hardwareCapabilities ?? {};
    return [
      { name: 'UHD', isAvailable: uhd },
      { name: 'Netflix', isAvailable: netflix },
      { name: this.t('SETTINGS.VOICE_SEARCH'), isAvailable: voiceSearch },
      { name: this.t('SETTINGS.VOICE_ASSISTANT'), isAvailable: voiceAssistant },
    ];
  });

  /**
   * Each run makes a new object, which would count as a change by identity. With isSame, a
   * reloaded list that holds the same box doesn't restart the status reads.
   */
  private readonly address = computed(() => ({ bavn: this.bavn(), stbId: this.settopBox().stbId }), { equal: isSame });
  /** The newest word, read or asked for. Null when the box gave no signal; undefined until anything is known. */
  protected readonly settopBoxStatusInfo = signal<BoxHeartbeat | null | undefined>(undefined);

  /**
   * Carries null as well, for a request that failed.
   */
  private readonly freshStatus = new Subject<BoxHeartbeat | null>();

  constructor() {
    const customerBack = inject(CUSTOMER_BACK);
    // The order matters. takeUntil sits before keepFresh and ends just the running read; after it,
    // it would also end the reads on the customer's return. startWith clears the status at a new
    // address, so one box never shows another's. mergeWith stands outside switchMap, so fresh
    // answers come through even when no read is running. When a read fails, the status known so
    // far stays, or null if there was none.
    toObservable(this.address)
      .pipe(
        switchMap(({ bavn, stbId }) =>
          this.tvStatusService.getBoxStatus(bavn, stbId).pipe(
            takeUntil(this.freshStatus),
            keepFresh(customerBack, () => this.settopBoxStatusInfo() ?? null),
            startWith(undefined),
          ),
        ),
        mergeWith(this.freshStatus),
        takeUntilDestroyed(),
      )
      .subscribe((status) => this.settopBoxStatusInfo.set(status));
  }

  protected refreshBoxStatus(): void {
    // A failed request is turned into null before the walk sees it. So done still runs and the
    // card says that there is no signal, instead of showing an error.
    this.walk.ask({
      send: () =>
        this.tvStatusService
          .getNewHeartBeatForBox(this.bavn(), this.settopBox().stbId)
          .pipe(catchError(() => of(null))),
      done: (status) => this.freshStatus.next(status),
    });
  }

  protected goToTarveloBoxPortalPage(): void {
    this.urlService.navigateToUrl('/tarvelobox');
  }
}

/** A model that the app doesn't know is shown as the newest. */
const getSettopBoxModel = ({ model }: SettopBox) => KNOWN_MODELS.find((known) => known === model) ?? NEWEST_MODEL;
