import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import {
  CarePhoneNumberFormattedPipe,
  injectPortal,
  ItemModel,
  ProductStoreService,
  TelephonyUrlFactoryService,
} from '@care-core';
import { CARD_KIT, SwitchTitleComponent } from '@care-ui';
import { cardWalk, injectTracker } from '@front-end-library';
import { forkJoin, map } from 'rxjs';
import { subjectOf } from '../card-subject';
import { TelephonyService } from '../telephony.service';
import { injectTexts } from '../texts/texts';

/** What called parties see when this number calls. */
@Component({
  selector: 'care-outgoing-number',
  imports: [CARD_KIT, CarePhoneNumberFormattedPipe, SwitchTitleComponent],
  templateUrl: './outgoing-number.component.html',
})
export class OutgoingNumberComponent {
  readonly item = input.required<ItemModel>();

  private readonly telephonyService = inject(TelephonyService);
  private readonly urls = inject(TelephonyUrlFactoryService);
  private readonly openPortal = injectPortal();
  private readonly voipItems = toSignal(inject(ProductStoreService).selectVoipItems(), { initialValue: [] });

  protected readonly t = injectTexts('TELEPHONY_HUB.SUBPAGES.CALL_BARRING_SUBPAGE.OUTGOING_NUMBER');
  protected readonly tracker = injectTracker('tile-outgoing-number', 'telephony-barring');
  protected readonly hasMultipleVoipNumbers = computed(() => this.voipItems().length > 1);

  protected readonly walk = cardWalk({
    subject: () => subjectOf('outgoing number', this.item().description),
    load: () =>
      forkJoin([
        this.telephonyService.getAnonymousStatus(this.item().description),
        this.telephonyService.getDisplayedOutgoingNumber(this.item().description),
      ]).pipe(
        map(([{ active }, { displayedOutgoingNumber }]) => ({
          isAnonymousStatusActive: active,
          displayedOutgoingNumber,
        })),
      ),
  });

  protected toggleAnonymousStatus(isAnonymousStatusActive: boolean): void {
    const { id, description } = this.item();
    this.walk.order({
      send: () => this.telephonyService.updateAnonymousStatus(id, description, isAnonymousStatusActive),
      spinner: false,
      update: (setting) => ({ ...setting, isAnonymousStatusActive }),
      done: () => this.walk.close(),
    });
  }

  protected openAdditionalSettings(): void {
    const { description } = this.item();
    this.openPortal((context) => this.urls.createVoipPhoneNumberSettingsUrl(description, context, 'callerId'));
  }
}
