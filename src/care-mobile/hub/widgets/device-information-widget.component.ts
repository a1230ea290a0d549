/*
 * Loads the main device of one phone number, then the warranty of its SIM, and turns both into
 * signals for a card. The warranty request hangs on the `iccid` of the loaded device, so it cannot
 * start before the device is there. Only the device decides what the hub is told; the warranty
 * merely delays the card on larger screens.
 */
import { Component, computed, inject, input, output } from '@angular/core';
import { CareDatePipe, DashboardUrlFactoryService, DeepLinkQueryParameter, sideAnswer, toDate } from '@care-core';
import { CARD_KIT, injectIsPhoneView } from '@care-ui';
import { CardState, cardWalk, DeepLinkUseCase, injectTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { isFuture } from 'date-fns';
import { EMPTY, map } from 'rxjs';
import { DeviceSimStoreService } from '../../devices/sims/device-sim-store.service';
import { WarrantyStoreService } from '../../devices/warranty/warranty-store.service';
import { injectTexts } from '../../texts/texts';
import { MobileHubWidget, WidgetDisplayableEvent } from '../widget-report';
import { reportToHub, verdictOn } from './report-to-hub';

/** The main device of a line, with its warranty. */
@Component({
  selector: 'care-device-information-widget',
  imports: [CARD_KIT, CareDatePipe, TranslatePipe],
  templateUrl: './device-information-widget.component.html',
})
export class DeviceInformationWidgetComponent {
  readonly msisdn = input.required<string>();
  readonly bundleIntegrationId = input.required<string>();
  readonly isDisplayable = output<WidgetDisplayableEvent>();

  private readonly devices = inject(DeviceSimStoreService);
  private readonly warranties = inject(WarrantyStoreService);
  private readonly urls = inject(DashboardUrlFactoryService);

  protected readonly t = injectTexts();
  protected readonly tracker = injectTracker('tile-mobile-device', 'mobile-hub');
  protected readonly isPhone = injectIsPhoneView();

  /** Its content is null unless the manufacturer of the main device is known. */
  private readonly walk = cardWalk({
    // Its own subject: no order for the number's calls holds it back.
    subject: () => `device ${this.msisdn()}`,
    // A missing main device and one without a brand both end up as null. The verdict below then
    // comes out false, and the card isn't reported as displayable.
    load: () =>
      this.devices.checkAndLoadDevicesForMsisdn(this.msisdn()).pipe(
        map((config) => config.getMainDevice()),
        map((device) => (device?.deviceBrand ? device : null)),
      ),
  });

  protected readonly device = this.walk.content;
  /** Null when it cannot be had. A phone has no room for it. */
  protected readonly warranty = sideAnswer(
    () => this.device()?.iccid,
    (iccid) =>
      iccid === undefined
        ? EMPTY
        : this.warranties.selectWarrantyOfSim(this.msisdn(), iccid).pipe(map((entry) => entry && entry.data)),
  );
  /**
   * Once the device is there, the card goes on loading until the warranty has an answer, but not
   * on a phone. The test is for undefined alone: a warranty of null counts as answered and hands
   * over to the state of the walk.
   */
  protected readonly currentCardState = computed(() =>
    this.device() && !this.isPhone() && this.warranty() === undefined ? CardState.INITIAL_LOADING : this.walk.state(),
  );

  /**
   * Without a date the falsy value is passed on, so there is no object to read from. `isAhead`
   * compares with the clock at the moment of computing.
   */
  protected readonly warrantyEnd = computed(() => {
    const date = toDate(this.warranty()?.warrantyDate);
    return date && { date, isAhead: isFuture(date) };
  });

  /**
   * Undefined until a device is known. The query is joined with a question mark, so the address
   * from the factory must not carry a query already.
   */
  protected readonly subpageUrl = computed(() => {
    const device = this.device();
    if (!device) return undefined;
    const page = this.urls.getDeviceAndSimMobileSubpageUrl(this.bundleIntegrationId(), device.iccid);
    return `${page}?${DeepLinkQueryParameter.USE_CASE}=${DeepLinkUseCase.VIEW_MOBILE_DEVICE_INFO}`;
  });

  constructor() {
    reportToHub(this.isDisplayable, {
      name: MobileHubWidget.DEVICE_INFORMATION_WIDGET,
      line: this.msisdn,
      // The content may be null here, and `!!device` turns that into false. A failed load never
      // gets this far, because `verdictOn` answers true for it first.
      verdict: () => verdictOn(this.walk, (device) => !!device),
    });
  }
}
