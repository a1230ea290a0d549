import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import {
  CarePhoneNumberFormattedPipe,
  ItemModel,
  ProductStoreService,
  TelephonyUrlFactoryService,
  UserStoreService,
  ViewStateStoreService,
} from '@care-core';
import { CareCardErrorComponent, SwitchPlusComponent } from '@care-ui';
import {
  AriaCardLocation,
  CARD_KIT,
  CardSpotLightDirective,
  cardWalk,
  DeepLinkUseCase,
  TrackingDirective,
  WindowRef,
} from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { forkJoin, map } from 'rxjs';
import { TelephonyService } from '../telephony.service';

interface OutgoingNumber {
  isAnonymousStatusActive: boolean;
  displayedOutgoingNumber?: string;
}

/** What called parties see when this number calls. */
@Component({
  selector: 'care-outgoing-number',
  imports: [
    CARD_KIT,
    CardSpotLightDirective,
    CareCardErrorComponent,
    CarePhoneNumberFormattedPipe,
    SwitchPlusComponent,
    TrackingDirective,
    TranslatePipe,
  ],
  templateUrl: './outgoing-number.component.html',
  styles: `
    :host {
      display: grid;
    }

    dl {
      margin-top: var(--space-4);
    }

    dt {
      color: var(--text-quiet);
      font: var(--type-small);
    }

    dd {
      color: var(--ink);
      font-weight: 600;
    }
  `,
})
export class OutgoingNumberComponent {
  readonly item = input.required<ItemModel>();

  protected readonly TRACKING_CATEGORY = 'telephony-barring';
  protected readonly TRACKING_LOCATION = 'tile-outgoing-number';
  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly DeepLinkUseCase = DeepLinkUseCase;

  private readonly telephonyService = inject(TelephonyService);
  private readonly telephonyUrlFactoryService = inject(TelephonyUrlFactoryService);
  private readonly viewStateStoreService = inject(ViewStateStoreService);
  private readonly windowRef = inject(WindowRef);

  protected readonly walk = cardWalk(
    () => this.item().description,
    (phoneNumber) =>
      forkJoin([
        this.telephonyService.getAnonymousStatus(phoneNumber),
        this.telephonyService.getDisplayedOutgoingNumber(phoneNumber),
      ]).pipe(
        map(([{ active }, { displayedOutgoingNumber }]): OutgoingNumber => ({
          isAnonymousStatusActive: active,
          displayedOutgoingNumber,
        })),
      ),
  );

  private readonly voipItems = toSignal(inject(ProductStoreService).selectVoipItems(), { initialValue: [] });
  protected readonly hasMultipleVoipNumbers = computed(() => this.voipItems().length > 1);
  private readonly sessionContext = toSignal(inject(UserStoreService).selectLegacySessionContext());

  protected toggleAnonymousStatus(isAnonymousStatusActive: boolean): void {
    const { id, description } = this.item();
    this.walk.change(
      this.telephonyService.updateAnonymousStatus(id, description, isAnonymousStatusActive),
      (setting) => ({ ...setting, isAnonymousStatusActive }),
    );
  }

  protected openAdditionalSettings(): void {
    const sessionContext = this.sessionContext();
    if (!sessionContext) return;

    this.viewStateStoreService.showFullscreenLoader();
    this.windowRef.secureOpen(
      this.telephonyUrlFactoryService.createVoipPhoneNumberSettingsUrl(
        this.item().description,
        sessionContext,
        'callerId',
      ),
      '_self',
    );
  }
}
