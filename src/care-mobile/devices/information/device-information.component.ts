/*
 * Shows what is known of one device. Brand and model come with the device itself and also form the
 * address of its help page, while IMEI, warranty and insurance come from the warranty store, by
 * line and SIM. `walk` loads the store's entries and `toFacts` turns each into what the card shows
 * or into a failure.
 */
import { Component, computed, inject, input } from '@angular/core';
import { CareDatePipe, toDate } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { CardWalk, cardWalk, injectTracker, isRefusal, pathSegment, WindowRef } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { isFuture } from 'date-fns';
import { map } from 'rxjs';
import { injectTexts } from '../../texts/texts';
import { MobileDevice } from '../sims/device-config';
import { WarrantyEntry, WarrantyStoreService } from '../warranty/warranty-store.service';

/** Those that the help site has pages for. */
const knownBrands = [
  'apple',
  'blackberry',
  'caterpillar',
  'htc',
  'huawei',
  'lg',
  'microsoft',
  'nokia',
  'samsung',
  'sony',
];

/**
 * A missing field is a fact that is not known, which is not the same as a no.
 */
interface DeviceFacts {
  imei?: string;
  warrantyDate?: Date;
  isWarrantyStillValid?: boolean;
  assurance?: boolean;
  isWarrantyNotAvailable?: boolean;
}

/** Manufacturer, warranty, IMEI and insurance, as far as they are known. */
@Component({
  selector: 'care-device-information',
  imports: [CARD_KIT, CareDatePipe, TranslatePipe],
  templateUrl: './device-information.component.html',
})
export class DeviceInformationComponent {
  readonly selectedDevice = input.required<MobileDevice>();
  readonly msisdn = input.required<string>();

  private readonly warrantyStoreService = inject(WarrantyStoreService);
  private readonly windowRef = inject(WindowRef);

  protected readonly t = injectTexts('MAIN_DEVICE.DEVICE_INFORMATION');
  protected readonly tracker = injectTracker('tile-device-information', 'devices');

  protected readonly walk: CardWalk<DeviceFacts> = cardWalk({
    subject: () => this.selectedDevice().iccid,
    load: (iccid) =>
      this.warrantyStoreService
        .selectWarrantyOfSim(this.msisdn(), iccid)
        .pipe(map((entry) => toFacts(entry, isRefusal(this.walk.error())))),
  });

  protected readonly deviceBrand = computed(() => this.selectedDevice().deviceBrand ?? '');
  /**
   * A device without a brand gives an empty string, which is not in the list.
   */
  protected readonly deviceHasKnownBrand = computed(() => knownBrands.includes(this.deviceBrand().toLowerCase()));

  /** Without a model it is the page of the brand. */
  protected openInNewWindow(): void {
    // A model "Galaxy S21" becomes "galaxy-s21" before it is made a path segment. Empty names are
    // dropped first, or the address would end in a stray slash.
    const segments = [this.deviceBrand(), this.selectedDevice().deviceModel ?? '']
      .filter(Boolean)
      .map((name) => pathSegment(name.toLowerCase().replace(/\s/g, '-')));
    this.windowRef.secureOpen([this.t('BUTTON.URL'), ...segments].join('/'), '_blank');
  }
}

/** Only a refusal fails the card; any other failure leaves that, or else a gap in the card. */
function toFacts(entry: WarrantyEntry | null, isRefused: boolean): DeviceFacts {
  if (!entry) return {};
  const { imeisv, data, error } = entry;
  // A 500 is thrown only while the card already stands refused. Otherwise it just sets
  // `isWarrantyNotAvailable`, and the IMEI of the entry is still shown.
  if (error && (isRefused || error.status === 403)) throw error;

  // Without a date the validity stays undefined; it is false only for a date that has passed.
  const warrantyDate = toDate(data?.warrantyDate);
  return {
    imei: imeisv,
    warrantyDate,
    isWarrantyStillValid: warrantyDate && isFuture(warrantyDate),
    assurance: data?.assurance,
    isWarrantyNotAvailable: !!error,
  };
}
