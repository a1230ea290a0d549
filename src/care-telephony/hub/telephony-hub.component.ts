/*
 * Puts the tiles and links of one line together. The bundle and the general item come in from
 * outside; `voipItem` joins them into the telephony form that the children take. The bundle's
 * details are a side answer, so the hub doesn't wait for them.
 */
import { Component, computed, inject, input } from '@angular/core';
import {
  BundleModel,
  CarePhoneNumberFormattedPipe,
  InfoBoxType,
  ItemModel,
  sideAnswer,
  WirelineBundleTitleService,
} from '@care-core';
import { HubBundleComponent, HubComponent, InfoboxContainerComponent } from '@care-ui';
import { TranslatePipe } from '@ngx-translate/core';
import { EMPTY } from 'rxjs';
import { toVoipItem } from '../voip-item';
import { CallForwardingTileComponent } from './call-forwarding-tile.component';
import { GlobalSpamTileComponent } from './global-spam-tile.component';
import { HubLinksComponent } from './hub-links.component';
import { MissingNumberComponent } from './missing-number.component';
import { SubscriptionInfoComponent } from './subscription-info.component';

/** One fixed-line number at a glance, or a line without any. Each tile loads what it shows, and fails alone. */
@Component({
  selector: 'care-telephony-hub',
  imports: [
    CallForwardingTileComponent,
    CarePhoneNumberFormattedPipe,
    GlobalSpamTileComponent,
    HubBundleComponent,
    HubComponent,
    HubLinksComponent,
    InfoboxContainerComponent,
    MissingNumberComponent,
    SubscriptionInfoComponent,
    TranslatePipe,
  ],
  templateUrl: './telephony-hub.component.html',
})
export class TelephonyHubComponent {
  readonly bundle = input.required<BundleModel>();
  readonly telephonyItem = input.required<ItemModel>();
  readonly selectedVcn = input<string>();
  readonly infoBoxTypes = input<InfoBoxType[]>([]);

  private readonly titleService = inject(WirelineBundleTitleService);

  /**
   * Computed from both inputs, so the children get a new item when either the item or its bundle
   * changes.
   */
  protected readonly voipItem = computed(() => toVoipItem(this.telephonyItem(), this.bundle()));
  /**
   * Without a selected customer number there is nothing to ask with: `EMPTY` completes without a
   * value and without an error. The subject is the bundle's `integrationId`, so another object for
   * the same bundle doesn't count as another subject.
   */
  protected readonly details = sideAnswer(
    () => ({ vcn: this.selectedVcn(), bundle: this.bundle() }),
    ({ vcn, bundle }) => (vcn ? this.titleService.getBundle(vcn, bundle) : EMPTY),
    { subject: ({ bundle }) => bundle.integrationId },
  );
}
