import { Injectable } from '@angular/core';
import { createListingFilterSettings, onLogOut } from '@care-core';

/** How the customer left each listing: sorted, filtered, searched. The listings write it themselves. */
@Injectable({ providedIn: 'root' })
export class ListingTableStateService {
  mobileVoiceListingTableState = createListingFilterSettings();
  mobileDataListingTableState = createListingFilterSettings();
  prepaidListingTableState = createListingFilterSettings();

  constructor() {
    onLogOut(() => {
      this.mobileVoiceListingTableState = createListingFilterSettings();
      this.mobileDataListingTableState = createListingFilterSettings();
      this.prepaidListingTableState = createListingFilterSettings();
    });
  }
}
