/*
 * Shows the open amount of a device instalment plan. The load asks the back end only for the
 * instalment product and otherwise gives null, which hides the widget from the hub. An answer with
 * an open amount must be complete, or the load counts as failed and the card is reported as
 * displayable with its error. The link to the device page comes from the `deviceConfig` input and
 * is independent of that load.
 */
import { Component, computed, inject, input, output } from '@angular/core';
import { CarePricePipe, DashboardUrlFactoryService, DEVICE_INSTALMENT, getFormattedPrice } from '@care-core';
import { CARD_KIT, injectIsPhoneView } from '@care-ui';
import { cardWalk, escapeMarkup, injectTracker } from '@front-end-library';
import { map, of } from 'rxjs';
import { SimplePayDetailModel, SimplePayService } from '../../devices/simple-pay.service';
import { DeviceConfig } from '../../devices/sims/device-config';
import { injectTexts } from '../../texts/texts';
import { MobileHubWidget, WidgetDisplayableEvent } from '../widget-report';
import { reportToHub, verdictOn } from './report-to-hub';

/** What is still to pay for a device that was bought in instalments. */
@Component({
  selector: 'care-simple-pay-widget',
  imports: [CARD_KIT, CarePricePipe],
  templateUrl: './simple-pay-widget.component.html',
  styles: `
    dl {
      display: grid;
      grid-template-columns: repeat(2, minmax(0, 1fr));
      gap: var(--space-4);
    }

    dl > div + div {
      margin-top: 0;
      padding-inline-start: var(--space-4);
      border-inline-start: 1px solid var(--line);
    }

    .amount {
      color: var(--ink);
      font: var(--type-heading);
    }

    .text-small {
      color: var(--text);
    }
  `,
})
export class SimplePayWidgetComponent {
  readonly bundleIntegrationId = input.required<string>();
  readonly productId = input<string>();
  readonly vcn = input<string>();
  readonly deviceConfig = input<DeviceConfig | null>();
  readonly isDisplayable = output<WidgetDisplayableEvent>();

  private readonly simplePayService = inject(SimplePayService);
  private readonly urls = inject(DashboardUrlFactoryService);

  protected readonly t = injectTexts('HUB.OPTIONS.SIMPLE_PAY');
  protected readonly tracker = injectTracker('tile-simple-pay', 'mobile-hub');
  protected readonly isPhone = injectIsPhoneView();

  protected readonly walk = cardWalk({
    // The product belongs to the subject because the load decides by it: the same bundle with
    // another product is a new subject.
    subject: () => `${this.bundleIntegrationId()} ${this.productId()}`,
    // If the product, the id or the customer number doesn't fit, null is given without any
    // request. A missing `vcn` is thus no error here, but the same as having nothing to pay.
    load: () => {
      const [id, vcn] = [this.bundleIntegrationId(), this.vcn()];
      const paysInInstalments = this.productId() === DEVICE_INSTALMENT;
      return paysInInstalments && id && vcn
        ? this.simplePayService.getSimplePayRestamount(id, vcn).pipe(map(requireAmounts))
        : of(null);
    },
  });

  protected readonly simplePayDetail = this.walk.content;
  /**
   * Both numbers are escaped before they go into the text, so that markup in an answer cannot act
   * as markup where the text is rendered.
   */
  protected readonly remaining = computed(() =>
    this.t('REMAINING', {
      nrOfInstalments: escapeMarkup(String(this.simplePayDetail()?.remainingPeriod)),
      nrOfTotalInstalments: escapeMarkup(String(this.simplePayDetail()?.duration)),
    }),
  );
  /**
   * The test catches an absent config as well as an empty device list, so the main device id is
   * asked for only when there is at least one device.
   */
  protected readonly link = computed(() => {
    const config = this.deviceConfig();
    if (!config?.devices.length) return undefined;
    return this.urls.getDeviceAndSimMobileSubpageUrl(this.bundleIntegrationId(), config.getMainDeviceId());
  });

  constructor() {
    reportToHub(this.isDisplayable, {
      name: MobileHubWidget.SIMPLE_PAY_WIDGET,
      line: this.bundleIntegrationId,
      // Null content, a missing amount and an amount of 0 all give false, so a device that is paid
      // off disappears from the hub.
      verdict: () => verdictOn(this.walk, (detail) => !!detail?.restAmount),
    });
  }
}

/** While something is left to pay, the card states all of them. */
function requireAmounts(detail: SimplePayDetailModel | null): SimplePayDetailModel | null {
  // The empty object lets null be taken apart like a detail. `restAmount` is then undefined, the
  // check is skipped and null is returned as it came.
  const { price, restAmount, remainingPeriod, duration } = detail ?? {};
  // The formatted text is used only as a test for a usable value, for the two periods as well as
  // the prices. A rest of 120 whose `duration` formats to an empty text throws; a rest of 0 passes
  // whatever else is missing.
  if (restAmount && [price, restAmount, remainingPeriod, duration].some((amount) => getFormattedPrice(amount) === '')) {
    throw new Error('The answer lacks an amount');
  }
  return detail;
}
