/*
 * Shows the speed the line could reach, worded once for the eye and once for screen readers, and
 * prepares the address behind the button. The address follows from the capability of the line:
 * createOrderUrl combines it with the line's own data and has the result encrypted. Closing the
 * box is left to injectHint, as with the other hints.
 */
import { Component, computed, inject, input } from '@angular/core';
import { OutgoingDeepLinkUseCase, ParametersEncrypterService, sideAnswer } from '@care-core';
import { InfoBoxComponent } from '@care-ui';
import { remapTechnologies } from '../../line/access-technology';
import { AvailableCapabilityModel } from '../../line/line-capability.service';
import { Speed } from '../../line/speed';
import { injectSpokenSpeed } from '../../line/spoken-speed';
import { injectTexts } from '../../texts/texts';
import { HintHideKey, injectHint } from './hint-hide.service';
import { withoutBreaks } from './without-breaks';

/** Offers the change to the new fibre standard. */
@Component({
  selector: 'care-xgspon-sidegrade-hint',
  imports: [InfoBoxComponent],
  template: `
    @if (!hint.hidden()) {
      <care-info-box
        closeable
        isFixedWidth
        trackingCategory="xgspon-sidegrade-hint"
        [trackingLocation]="trackingLocation()"
        infoType="XGSPON_SIDEGRADE_HINT"
        [infoBoxMessage]="t('UPGRADE_TEXT', { speed: maxPossibleDownSpeed().toString() })"
        [infoBoxMessageScreenReader]="spokenMessage()"
        [buttonText]="t('UPGRADE_BUTTON_TEXT')"
        [buttonUrl]="wendrixDeeplinkUrl()"
        [moreInformationLink]="t('MORE_INFORMATION')"
        (onClose)="hint.close($event)"
      />
    }
  `,
})
export class XgsponSidegradeHintComponent {
  readonly accountNumber = input.required<string>();
  readonly vcn = input.required<string>();
  readonly assetIntegrationId = input.required<string>();
  readonly currentTechnology = input<string | null>();
  readonly accessId = input.required<string>();
  readonly uniqueAddressId = input.required<string>();
  readonly availableCapability = input.required<AvailableCapabilityModel>();
  readonly maxPossibleDownSpeed = input.required<Speed>();
  readonly trackingLocation = input<string>();

  private readonly encrypter = inject(ParametersEncrypterService);
  private readonly spoken = injectSpokenSpeed();

  protected readonly t = injectTexts('XGSPON_SIDEGRADE_HINT');
  protected readonly hint = injectHint(() => HintHideKey.HIDE_XGSPON_SIDEGRADE, this.accountNumber);
  /**
   * The speed is put into words before the breaks are replaced, because it is part of the text.
   * For a Speed of 1000 the result says "1 Gigabits per second" where the visible text has "1
   * Gbit/s", and a run of breaks becomes a single new line.
   */
  protected readonly spokenMessage = computed(() =>
    withoutBreaks(this.t('UPGRADE_TEXT', { speed: this.spoken(this.maxPossibleDownSpeed()) })),
  );

  /** Without it the button leads to the portal's home page. */
  protected readonly wendrixDeeplinkUrl = sideAnswer(this.availableCapability, (capability) =>
    this.createOrderUrl(capability),
  );

  /**
   * Reads required inputs, which throw until they are set, so it must not be called while the
   * fields are being set up. Here it runs only through the callback given to sideAnswer.
   */
  private createOrderUrl(capability: AvailableCapabilityModel) {
    // Both technologies go through the same mapping, so that current and target are named alike. A
    // capability of SHARED_FIBER, for instance, is sent as XGSPON.
    const line = {
      vcn: this.vcn(),
      assetIntegrationId: this.assetIntegrationId(),
      currentTechnology: remapTechnologies(this.currentTechnology()),
      targetTechnology: remapTechnologies(capability.technology),
      accessId: this.accessId(),
      uniqueAddressId: this.uniqueAddressId(),
    };
    // The capability is passed along as a whole because the speeds come from it. With only
    // maxDownSpeed 1000000 and minUpSpeed 5 known, just these two end up in the request.
    const parameters = this.encrypter.buildInternetSpeedSidegradeHttpParams(line, capability);
    return this.encrypter.encryptParameters(OutgoingDeepLinkUseCase.INTERNET_SPEED_SIDEGRADE, parameters);
  }
}
