/*
 * Shows whether a number is withheld on outgoing calls and which number is displayed, and lets the
 * customer switch the withholding. The walk holds the loaded setting: two requests are merged into
 * one content, and a toggle places an order that changes one field of it. Finer settings are left
 * to the portal, for which this class only builds the address.
 */
import { Component, computed, inject, input } from '@angular/core';
import { CarePhoneNumberFormattedPipe, injectPortal, TelephonyUrlFactoryService } from '@care-core';
import { CARD_KIT, SwitchTitleComponent } from '@care-ui';
import { cardWalk, injectTracker } from '@front-end-library';
import { forkJoin, map } from 'rxjs';
import { subjectOf } from '../card-subject';
import { TelephonyService } from '../telephony.service';
import { injectTexts } from '../texts/texts';
import { injectVoipNumbers, VoipItem } from '../voip-item';

/** What called parties see when this number calls. */
@Component({
  selector: 'care-outgoing-number',
  imports: [CARD_KIT, CarePhoneNumberFormattedPipe, SwitchTitleComponent],
  templateUrl: './outgoing-number.component.html',
})
export class OutgoingNumberComponent {
  readonly item = input.required<VoipItem>();

  private readonly telephonyService = inject(TelephonyService);
  private readonly urls = inject(TelephonyUrlFactoryService);
  private readonly openPortal = injectPortal();
  private readonly voipNumbers = injectVoipNumbers();

  protected readonly t = injectTexts('TELEPHONY_HUB.SUBPAGES.CALL_BARRING_SUBPAGE.OUTGOING_NUMBER');
  protected readonly tracker = injectTracker('tile-outgoing-number', 'telephony-barring');
  protected readonly hasMultipleVoipNumbers = computed(() => this.voipNumbers().length > 1);

  protected readonly walk = cardWalk({
    // The subject is made from the phone number alone, so a new item object with the same number
    // counts as the same subject.
    subject: () => subjectOf('outgoing number', this.item().phoneNumber),
    load: () =>
      forkJoin([
        this.telephonyService.getAnonymousStatus(this.item().phoneNumber),
        this.telephonyService.getDisplayedOutgoingNumber(this.item().phoneNumber),
      ]).pipe(
        map(([{ active }, { displayedOutgoingNumber }]) => ({
          isAnonymousStatusActive: active,
          displayedOutgoingNumber,
        })),
      ),
  });

  protected toggleAnonymousStatus(isAnonymousStatusActive: boolean): void {
    const { assetId, phoneNumber } = this.item();
    this.walk.order({
      title: this.t(isAnonymousStatusActive ? 'TITLE' : 'ORDER_TO_SHOW'),
      send: () => this.telephonyService.updateAnonymousStatus(assetId, phoneNumber, isAnonymousStatusActive),
      spinner: false,
      // The order changes the status alone, so the displayed number is carried over. With false
      // and 41440000011 loaded, switching on leaves true and 41440000011.
      update: (setting) => ({ ...setting, isAnonymousStatusActive }),
      // Closes the card as soon as the order has succeeded, without waiting for the customer to
      // dismiss a confirmation.
      done: () => this.walk.close(),
    });
  }

  protected openAdditionalSettings(): void {
    const { phoneNumber } = this.item();
    this.openPortal((context) => this.urls.createVoipPhoneNumberSettingsUrl(phoneNumber, context, 'callerId'));
  }
}
