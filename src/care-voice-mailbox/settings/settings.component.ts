/*
 * Lays out the setting cards of one mailbox, chosen by its type, its country and a whitelist. The
 * mailbox is held back until the whitelist has answered; from then on the number, the type and the
 * country are computed from it and decide which cards the template places. The cards get the
 * number as an input and work independently of each other. When the administration card reports a
 * removal, the other cards disappear and it alone remains.
 */
import { Component, computed, inject, linkedSignal } from '@angular/core';
import { FeatureToggle, injectSessionContext, injectWithVcn, sideAnswer, VoxiloUrlFactoryService } from '@care-core';
import { WhitelistToggleService } from '@front-end-library';
import { VoxiloType } from '../mailboxes/voxilo.model';
import { subpageVoxilo, VoxiloSubpage } from '../subpage/subpage-voxilo';
import { VoxiloGenericCardComponent, VoxiloGenericCardModel } from '../subpage/voxilo-generic-card.component';
import { VoxiloSubpageComponent } from '../subpage/voxilo-subpage.component';
import { VoxiloAdministrationComponent } from './administration.component';
import { VoxiloDirectAccessComponent } from './direct-access.component';
import { VoxiloEmailForwardingComponent } from './email-forwarding.component';
import { VoxiloMenuComponent } from './menu.component';
import { VoxiloNotificationComponent } from './notification.component';
import { VoxiloPinComponent } from './pin.component';

/** The settings of one mailbox. Each card loads and saves its own. */
@Component({
  selector: 'care-voxilo-settings',
  imports: [
    VoxiloAdministrationComponent,
    VoxiloDirectAccessComponent,
    VoxiloEmailForwardingComponent,
    VoxiloGenericCardComponent,
    VoxiloMenuComponent,
    VoxiloNotificationComponent,
    VoxiloPinComponent,
    VoxiloSubpageComponent,
  ],
  template: `
    <care-voxilo-subpage [voxilo]="selectedVoxilo()">
      @if (msisdn(); as msisdn) {
        <div class="card-grid">
          @if (!isRemoved()) {
            <care-voxilo-pin [msisdn]="msisdn" />
            <care-voxilo-menu [msisdn]="msisdn" [isVoxiloPro]="isVoxiloPro()" />
            @if (isVoxiloPro()) {
              <care-voxilo-notification [msisdn]="msisdn" />
            }
            @if (isSwissVoxilo()) {
              <care-voxilo-direct-access [msisdn]="msisdn" [isVoxiloPro]="isVoxiloPro()" />
            }
            @if (isVoxiloPro()) {
              <care-voxilo-email-forwarding [msisdn]="msisdn" />
            }
          }
          @if (isVoxiloViaPexaWhitelisted()) {
            <care-voxilo-administration [msisdn]="msisdn" (updateStickyNavigation)="isRemoved.set(true)" />
          } @else if (administrationSettings(); as configuration) {
            <care-voxilo-generic-card productCategory="voxilo-settings" [configuration]="configuration" />
          }
        </div>
      }
    </care-voxilo-subpage>
  `,
})
export class VoxiloSettingsComponent {
  private readonly whitelistToggleService = inject(WhitelistToggleService);
  private readonly urls = inject(VoxiloUrlFactoryService);
  private readonly withVcn = injectWithVcn();
  private readonly sessionContext = injectSessionContext();
  private readonly voxilo = subpageVoxilo(VoxiloSubpage.SETTINGS, { once: true });

  /** Whether the customer may remove the mailbox here; unset until that is known. */
  protected readonly isVoxiloViaPexaWhitelisted = sideAnswer(
    () => FeatureToggle.FIMB_VOXILO_VIA_PEXA,
    (toggle) => this.withVcn((vcn) => this.whitelistToggleService.isVcnInWhitelistOrWhitelistExpired(toggle, vcn)),
    { ifFailed: () => false },
  );

  /**
   * Undefined means that the whitelist has not answered yet, false that the customer is not on it
   * or that the request failed. Without this wait the page would first show the generic card and
   * then swap it for the administration card.
   */
  protected readonly selectedVoxilo = computed(() =>
    this.isVoxiloViaPexaWhitelisted() === undefined ? undefined : this.voxilo(),
  );
  /**
   * As long as this is undefined the template places no card at all, so the cards can rely on a
   * number.
   */
  protected readonly msisdn = computed(() => this.selectedVoxilo()?.msisdn.phoneNumber);
  /** The card that has removed the mailbox still tells so. */
  protected readonly isRemoved = linkedSignal({ source: this.msisdn, computation: () => false });
  /**
   * False also while no mailbox is selected.
   */
  protected readonly isVoxiloPro = computed(() => this.selectedVoxilo()?.type === VoxiloType.PRO);
  /**
   * Expects the number with its country code and nothing before it: 41790000001 is Swiss,
   * 4237900001 is not and gets no direct access card.
   */
  protected readonly isSwissVoxilo = computed(() => this.msisdn()?.startsWith('41'));

  /**
   * Describes the card that leads to the removal on another page. The template asks for it only if
   * the customer is not on the whitelist.
   */
  protected readonly administrationSettings = computed((): VoxiloGenericCardModel | undefined => {
    const msisdn = this.msisdn();
    const context = this.sessionContext();
    // The address needs both the session and the number; until both are there, the card is left
    // out.
    if (!msisdn || !context) return undefined;

    return {
      cardName: 'tile-voxilo-administration',
      titleKey: 'VOXILO.SETTINGS.ADMINISTRATION.TITLE',
      descriptionKey: 'VOXILO.SETTINGS.ADMINISTRATION.START.DESCRIPTION',
      buttonKey: 'VOXILO.SETTINGS.ADMINISTRATION.START.BUTTON',
      agentInfoKey: 'VOXILO.SETTINGS.ADMINISTRATION.AGENT_INFO',
      trackingLabel: 'remove-voxilo',
      url: this.urls.getVoxiloSubscriptionServiceUrl(context, msisdn, 'removeOrDowngrade'),
      show: true,
    };
  });
}
