/*
 * Shows a closeable info box about the Internet Booster while the details ask for a teaser and the
 * hint is not hidden. One computed value, offer, decides between ordering the booster and
 * upgrading the plan; the message, the button's text and its address all follow from it.
 */
import { Component, computed, inject, input } from '@angular/core';
import { injectSessionContext, InternetUrlFactoryService, WirelineInternetDetails } from '@care-core';
import { InfoBoxComponent } from '@care-ui';
import { escapeMarkup } from '@front-end-library';
import { injectTexts } from '../../texts/texts';
import { HintHideKey, injectHint } from './hint-hide.service';

/** Offers the Internet Booster, or first the plan that it needs. */
@Component({
  selector: 'care-booster-teaser',
  imports: [InfoBoxComponent],
  template: `
    @if (!hint.hidden() && boosterDetails()?.showTeaser) {
      <care-info-box
        closeable
        trackingCategory="internet-booster"
        [trackingLocation]="trackingLocation()"
        [isFixedWidth]="isFixedWidth()"
        infoType="BOOSTER_TEASER"
        [infoBoxMessage]="message()"
        [buttonText]="buttonText()"
        [buttonUrl]="buttonUrl()"
        [moreInformationLink]="t('MORE_INFORMATION')"
        (onClose)="hint.close($event)"
      />
    }
  `,
})
export class BoosterTeaserComponent {
  readonly boosterDetails = input<WirelineInternetDetails['internetBooster']>();
  readonly accountNumber = input.required<string>();
  readonly isSmeCustomer = input(false);
  readonly accessId = input<string>();
  readonly isFixedWidth = input(false);
  readonly trackingLocation = input<string>();

  private readonly urls = inject(InternetUrlFactoryService);
  private readonly sessionContext = injectSessionContext();
  /**
   * Also the first part of the text keys: UPGRADE leads to UPGRADE_TEXT and UPGRADE_BUTTON_TEXT,
   * so a new value needs both texts. Missing details count as ORDER, but then the template shows
   * nothing.
   */
  private readonly offer = computed(() => (this.boosterDetails()?.aboUpgradeNeeded ? 'UPGRADE' : 'ORDER'));

  protected readonly t = injectTexts('BOOSTER_RECOMMENDATION');
  /**
   * Hands over the input itself and not its value: a required input can't be read yet while the
   * fields are initialised.
   */
  protected readonly hint = injectHint(() => HintHideKey.HIDE_INTERNET_BOOSTER, this.accountNumber);
  /**
   * Without a known speed the text gets an empty string instead of the word "undefined".
   */
  protected readonly message = computed(() =>
    this.t(`${this.offer()}_TEXT`, { speed: escapeMarkup(String(this.boosterDetails()?.maxSpeedWithBooster ?? '')) }),
  );
  protected readonly buttonText = computed(() => this.t(`${this.offer()}_BUTTON_TEXT`));
  /**
   * The address of the plan change needs the access id and the session context. While either is
   * missing, an upgrade uses orderLink, as an order does.
   */
  protected readonly buttonUrl = computed(() => {
    const [accessId, context] = [this.accessId(), this.sessionContext()];
    return this.offer() === 'UPGRADE' && accessId && context
      ? this.urls.createAboUrl(accessId, this.isSmeCustomer(), context)
      : this.boosterDetails()?.orderLink;
  });
}
