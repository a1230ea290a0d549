import { booleanAttribute, Component, computed, inject, input, linkedSignal, output } from '@angular/core';
import {
  ContactformUrlFactoryService,
  DashboardUrlFactoryService,
  DeepLinkQueryParameter,
  HomescreenUrlFactoryService,
  InfoBoxType,
  injectSessionContext,
  RiloUrlFactoryService,
} from '@care-core';
import { DeepLinkUseCase, SessionContext } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { infoBoxKinds } from './info-box-kinds';
import { InfoBoxLayoutComponent } from './info-box-layout.component';

const INFO_BOX_UNDEFINED_TYPE = 'info-box-undefined-type';

/** Says that a product is blocked, suspended or outdated, or gives a hint. The inputs win over what its kind brings. */
@Component({
  selector: 'care-info-box',
  imports: [InfoBoxLayoutComponent, TranslatePipe],
  template: `
    <care-info-box-layout
      [isFixedWidth]="isFixedWidth()"
      [infoBoxColor]="kind().color"
      [infoBoxIcon]="kind().icon"
      [iconHint]="kind().hint ?? '' | translate"
      [infoBoxMessage]="infoBoxMessage() || ('INFOBOX.MESSAGE.' + infoType() | translate)"
      [infoBoxMessageScreenReader]="infoBoxMessageScreenReader()"
      [moreInformationLink]="moreInformationLink()"
      [showButtons]="kind().hasButtons"
      [showActionButton]="showMainButton()"
      [actionButtonUrl]="buttonUrl() || getButtonUrl()"
      [actionButtonText]="buttonText() || ('INFOBOX.BUTTON.' + infoType() | translate)"
      [closeable]="closeable()"
      [trackingLocation]="getTrackingLocation()"
      [trackingCategory]="getTrackingProductCategory()"
      (onClose)="onClose.emit($event)"
    />
  `,
  styles: ':host { display: block; }',
})
export class InfoBoxComponent {
  readonly infoType = input.required<InfoBoxType>();
  /** With `deviceId`: the mobile line whose SIM is locked. */
  readonly integrationId = input<string | null>();
  readonly deviceId = input<string | null>();
  readonly isSme = input<boolean | null>();
  /** The user's own unless given. */
  readonly sessionContext = input<SessionContext | null>();
  readonly isFixedWidth = input(false, { transform: booleanAttribute });
  /** May hold markup. */
  readonly infoBoxMessage = input<string | null>();
  readonly infoBoxMessageScreenReader = input<string | null>();
  readonly buttonUrl = input<string | null>();
  readonly buttonText = input<string | null>();
  readonly closeable = input(false, { transform: booleanAttribute });
  readonly moreInformationLink = input<string | null>();
  readonly trackingLocation = input<string | null>();
  readonly trackingCategory = input<string | null>();
  readonly showMainButton = input(true, { transform: booleanAttribute });
  /** True: for good. False: remind later. The box doesn't remove itself. */
  readonly onClose = output<boolean>();

  private readonly contactformUrls = inject(ContactformUrlFactoryService);
  private readonly dashboardUrls = inject(DashboardUrlFactoryService);
  private readonly homescreenUrls = inject(HomescreenUrlFactoryService);
  private readonly riloUrls = inject(RiloUrlFactoryService);
  private readonly contextOfUser = injectSessionContext();

  protected readonly kind = computed(() => infoBoxKinds[this.infoType()]);
  private readonly mainDeviceId = linkedSignal<string | null | undefined, string | undefined>({
    source: this.deviceId,
    computation: (id, previous) => id || previous?.value,
  });

  protected readonly getButtonUrl = computed(() => {
    const context = this.sessionContext() ?? this.contextOfUser();
    switch (this.infoType()) {
      case InfoBoxType.BARRING_MOBILE_SIM_LOCKED:
        return this.getUnlockUrl();
      case InfoBoxType.BARRING_VOIP_IN_OUT_BLOCKED:
      case InfoBoxType.BARRING_GENERIC_BLOCKED_ACCESS:
      case InfoBoxType.BARRING_INTERNET_BLOCKED:
        return context && this.riloUrls.createBillOverviewUrl(context);
      case InfoBoxType.SUSPENDED:
        return this.contactformUrls.getContactformUrl(!!this.isSme());
      default:
        return context && this.homescreenUrls.createHomePageUrl(context);
    }
  });

  /** Names the card on the page of the device, where it stands below others. */
  private getUnlockUrl(): string {
    const page = this.dashboardUrls.getDeviceAndSimMobileSubpageUrl(
      this.integrationId() ?? '',
      this.mainDeviceId() ?? '',
    );
    return `${page}?${DeepLinkQueryParameter.USE_CASE}=${DeepLinkUseCase.BLOCK_SIM}`;
  }

  protected readonly getTrackingLocation = computed(() =>
    this.infoType() === InfoBoxType.BARRING_INTERNET_BLOCKED
      ? 'internet-hub-blocked-banner'
      : this.trackingLocation() || INFO_BOX_UNDEFINED_TYPE,
  );

  protected readonly getTrackingProductCategory = computed(() => {
    const category = this.trackingCategory() || INFO_BOX_UNDEFINED_TYPE;
    switch (this.infoType()) {
      case InfoBoxType.BARRING_INTERNET_BLOCKED:
      case InfoBoxType.ROUTER_END_OF_LIFE:
        return 'internet-hub';
      case InfoBoxType.INTERNET_RECOMMENDATION:
        return `recomm-${category}`;
      default:
        return category;
    }
  });
}
