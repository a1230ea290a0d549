/*
 * Gathers the option names of a line from two sources, its contract and its devices, and cuts the
 * list to what the card has room for. The walk loads both together and keeps one flat list of
 * texts. The shown lines and the verdict for the hub are both derived from that list, so a line
 * without options isn't reported as displayable.
 */
import { Component, computed, inject, input, output } from '@angular/core';
import { DashboardUrlFactoryService, injectWithVcn, ItemModel } from '@care-core';
import { CARD_KIT, injectIsPhoneView } from '@care-ui';
import { cardWalk, injectTracker } from '@front-end-library';
import { combineLatest, map } from 'rxjs';
import { WirelessContractModel } from '../../contract/wireless-contract';
import { WirelessContractStoreService } from '../../contract/wireless-contract-store.service';
import { DeviceConfig } from '../../devices/sims/device-config';
import { DeviceSimStoreService } from '../../devices/sims/device-sim-store.service';
import { injectTexts } from '../../texts/texts';
import { MobileHubWidget, WidgetDisplayableEvent } from '../widget-report';
import { reportToHub, verdictOn } from './report-to-hub';

/** The names of the options that a line has booked. */
@Component({
  selector: 'care-postpaid-options-widget',
  imports: [CARD_KIT],
  templateUrl: './postpaid-options-widget.component.html',
  styles: `
    .more {
      padding-inline-start: var(--space-6);
    }
  `,
})
export class PostpaidOptionsWidgetComponent {
  readonly mobileItem = input.required<ItemModel>();
  readonly isDisplayable = output<WidgetDisplayableEvent>();

  private readonly withVcn = injectWithVcn();
  private readonly contracts = inject(WirelessContractStoreService);
  private readonly devices = inject(DeviceSimStoreService);
  private readonly urls = inject(DashboardUrlFactoryService);
  private readonly line = () => this.mobileItem().integrationId;

  protected readonly t = injectTexts('HUB.OPTIONS.WIDGET');
  protected readonly tracker = injectTracker('tile-active-options', 'mobile-hub');
  protected readonly isPhone = injectIsPhoneView();

  protected readonly walk = cardWalk({
    subject: this.line,
    // `combineLatest` gives nothing until both have answered, and fails as soon as one of them
    // fails, so the list is never built from half the data. The contract is found by the
    // integration id, the devices by the name of the item.
    load: (integrationId) =>
      combineLatest([
        this.withVcn((vcn) => this.contracts.checkAndLoadWirelessContract(integrationId, vcn)),
        this.devices.checkAndLoadDevicesForMsisdn(this.mobileItem().name),
      ]).pipe(map(([contract, deviceConfig]) => collectOptions(contract, deviceConfig))),
  });

  /**
   * Before anything is loaded this is an empty list, so the signals below can read its length.
   */
  protected readonly options = computed(() => this.walk.content() ?? []);
  /** Where not all fit, the last line says that there are more. */
  protected readonly shownOptions = computed(() => {
    // One line is kept free for the hint. On a phone three options are all shown, but of four only
    // the first two are; elsewhere four fit, and of five the first three are shown.
    const lines = this.isPhone() ? 3 : 4;
    return this.options().length > lines ? this.options().slice(0, lines - 1) : this.options();
  });
  protected readonly optionsUrl = computed(() =>
    this.urls.getOptionsMobileSubpageUrl(this.mobileItem().bundleIntegrationId),
  );

  constructor() {
    reportToHub(this.isDisplayable, {
      name: MobileHubWidget.OPTIONS_WIDGET,
      line: this.line,
      verdict: () => verdictOn(this.walk, (options) => options.length > 0),
    });
  }
}

/**
 * Both lists may be absent. Those in `otherOptions` count only when they are marked with
 * `countAsOption`.
 */
function collectOptions({ options, otherOptions }: WirelessContractModel, { devices }: DeviceConfig): string[] {
  const booked = [...(options ?? []), ...(otherOptions ?? []).filter(({ countAsOption }) => countAsOption)];
  // An option without a title vanishes, because `flatMap` flattens the empty array away. The entry
  // for several devices comes last, so it is the first to be cut. Two titled options and two
  // devices give three entries; with one device there are two.
  return [...booked.flatMap(({ title }) => title ?? []), ...(devices.length > 1 ? ['Multi Device'] : [])];
}
