/*
 * Turns the outages of a line into one status: fine, disrupted or under maintenance. The parent
 * passes the list or the error. The card state, the kind with its icon and label, the times and
 * the address of the status page all derive from these inputs. An effect tracks the view of an
 * outage, and a tap opens the status page in a new window.
 */
import { HttpErrorResponse } from '@angular/common/http';
import { Component, computed, effect, inject, input, output, untracked } from '@angular/core';
import { CARD_KIT, injectIsPhoneView } from '@care-ui';
import { CardState, injectTracker, WindowRef } from '@front-end-library';
import { AdditionalInfo, Outage, OutageType } from '../line/outage';
import { injectTexts } from '../texts/texts';

const kinds = [
  { type: OutageType.INCIDENT, icon: 'icon-flash', trackingLabel: 'connection-problem' },
  { type: OutageType.CHANGE, icon: 'icon-setting', trackingLabel: 'scheduled-maintenance' },
] as const;

/** Whether a disruption or a maintenance touches the line. Of several it tells the first. */
@Component({
  selector: 'care-internet-status',
  imports: [CARD_KIT],
  templateUrl: './internet-status.component.html',
  styleUrl: './internet-status.component.scss',
})
export class InternetStatusComponent {
  readonly outages = input<Outage[]>();
  readonly outageError = input<HttpErrorResponse>();
  readonly errorClosed = output<void>();

  private readonly windowRef = inject(WindowRef);

  protected readonly asTile = injectIsPhoneView();
  protected readonly t = injectTexts('INTERNET_HUB.STATUS');
  protected readonly tracker = injectTracker('tile-internet-status', 'internet-hub');
  /**
   * An empty list is truthy and so counts as loaded: the line is fine. Only undefined means
   * loading.
   */
  protected readonly currentState = computed(() => {
    if (this.outageError()) return CardState.INITIAL_ERROR;
    return this.outages() ? CardState.DEFAULT : CardState.INITIAL_LOADING;
  });

  protected readonly outage = computed(() => this.outages()?.at(0));
  /**
   * Undefined without an outage and for a type outside `kinds`. Such an outage keeps its title but
   * gets no icon and no view event.
   */
  protected readonly kind = computed(() => kinds.find(({ type }) => (type as string) === this.outage()?.type));
  /**
   * Start before end, whatever their order in the data. A missing one is left out, so there are
   * zero to two entries.
   */
  protected readonly startAndEnd = computed(() => {
    const infos = this.outage()?.additionalInfos ?? [];
    return [getOutageStartInfo(infos), getOutageEndInfo(infos)].filter((info) => !!info);
  });
  protected readonly statusUrl = computed(() => {
    const id = this.outage()?.id;
    return this.t('URL') + (id ? `#outageId=${encodeURIComponent(id)}` : '');
  });

  constructor() {
    effect(() => {
      if (this.outage()) untracked(() => this.trackStatusView());
    });
  }

  /**
   * `preventDefault` stops the link's own navigation, or the page would open twice. Unlike the
   * view, a tap is tracked without a known kind too, under the fallback label.
   */
  protected openInternetStatusUrl(event: Event): void {
    event.preventDefault();
    this.tracker.track('link', this.kind()?.trackingLabel ?? 'scheduled-maintenance');
    this.windowRef.secureOpen(this.statusUrl(), '_blank');
  }

  private trackStatusView(): void {
    const kind = this.kind();
    if (kind) this.tracker.track('view', kind.trackingLabel);
  }
}

const getOutageStartInfo = (infos: AdditionalInfo[]) => getInfoWithType(infos, 'STARTTIME');

/**
 * An actual end beats an estimated one, even where the estimate is listed first.
 */
const getOutageEndInfo = (infos: AdditionalInfo[]) =>
  getInfoWithType(infos, 'ENDTIME') ?? getInfoWithType(infos, 'ESTIMATEDENDTIME');

/**
 * Only the data is put into upper case, so `type` must be passed in capitals: `endTime` matches
 * ENDTIME. Entries without a type never match, and of several the first counts.
 */
const getInfoWithType = (infos: AdditionalInfo[], type: string) =>
  infos.find((info) => info.type?.toUpperCase() === type);
