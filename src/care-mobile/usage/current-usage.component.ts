/*
 * Loads the usage of the line in the address and offers it to the template as two lists, zones and
 * data packages. The card walk does the loading as soon as the line has a subscription id; its
 * state, error and content feed the computed signals below. After rendering, the page scrolls to
 * the zone that the query parameter "type" names.
 */
import {
  afterRenderEffect,
  Component,
  computed,
  ElementRef,
  inject,
  linkedSignal,
  signal,
  viewChildren,
} from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { CareTrackingService, ComponentStatus, injectWithVcn, waitingStatus } from '@care-core';
import { CARD_KIT, ComponentStatusVisualizerComponent, SubpageComponent, subpageMobileLine } from '@care-ui';
import { CardState, cardWalk } from '@front-end-library';
import { CurrentUsageRelatedTopicsComponent } from './current-usage-related-topics.component';
import { GenericUsageBoxComponent } from './generic-usage-box.component';
import { UsageStoreService } from './usage-store.service';

/** What a postpaid line has left: its data packages, then its subscription zone by zone. */
@Component({
  selector: 'care-current-usage',
  imports: [
    CARD_KIT,
    ComponentStatusVisualizerComponent,
    CurrentUsageRelatedTopicsComponent,
    GenericUsageBoxComponent,
    SubpageComponent,
  ],
  templateUrl: './current-usage.component.html',
  styleUrl: './current-usage.component.scss',
})
export class CurrentUsageComponent {
  private readonly withVcn = injectWithVcn();
  private readonly usageStoreService = inject(UsageStoreService);
  private readonly query = toSignal(inject(ActivatedRoute).queryParamMap);
  /**
   * Reads the host elements of the cards, not their component instances, because scrolling needs
   * the element and its id.
   */
  private readonly zoneCards = viewChildren<unknown, ElementRef<HTMLElement>>('zoneCard', { read: ElementRef });

  protected readonly isUnknownLine = signal(false);
  protected readonly mobile = subpageMobileLine('CURRENT_USAGE.NAVIGATION_TITLE', () => this.isUnknownLine.set(true));

  /**
   * The subject is undefined until the line is known. The request goes through withVcn, which
   * supplies the customer number that the store needs besides the subscription id.
   */
  protected readonly walk = cardWalk({
    subject: () => this.mobile()?.subscriptionId,
    load: (subscriptionId) =>
      this.withVcn((vcn) => this.usageStoreService.checkAndLoadFreeUnitAreas(vcn, subscriptionId)),
  });

  /**
   * Without a line the walk has no subject to load, so its state is passed over and the card shows
   * the initial error.
   */
  protected readonly currentOverallState = computed(() =>
    this.mobile() ? this.walk.state() : CardState.INITIAL_ERROR,
  );
  /** A line that the customer doesn't have can't be loaded again. */
  protected readonly statusWithoutUsage = computed(() =>
    this.mobile() ? waitingStatus(this.walk.error()) : ComponentStatus.NOT_AUTHORIZED,
  );
  /**
   * Falls back to an empty list, so the template can loop before anything has loaded.
   */
  protected readonly freeUnitAreas = computed(() => this.walk.content()?.freeUnitSubscriptions ?? []);
  protected readonly freeUnitsDataPackage = computed(() => this.walk.content()?.freeUnitDataPackages ?? []);

  /** The zone that the address names, until the page has scrolled to it. */
  private readonly scrollToElement = linkedSignal(() => this.query()?.get('type'));

  constructor() {
    inject(CareTrackingService).trackPage('dashboard', 'mobile/current-usage');

    // Runs again when the cards or the wanted zone change, which matters because the cards may
    // appear long after the address was read. Until one matches, the effect returns and the wish
    // is kept.
    afterRenderEffect(() => {
      const card = this.zoneCards().find(({ nativeElement }) => nativeElement.id === this.scrollToElement());
      if (!card) return;
      card.nativeElement.scrollIntoView();
      // Clearing the wish stops later renderings from pulling the customer back to the zone. A new
      // query sets it again, since the signal is linked to the query.
      this.scrollToElement.set(undefined);
    });
  }
}
