/*
 * Turns the selected mailbox and the session context into the addresses of the portal and shows a
 * card for each way that applies. Two independent conditions decide: the four fax cards hang on
 * the mailbox type, the delay card on a business customer with certain products. A basic mailbox
 * can therefore show the delay card alone.
 */
import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import {
  injectIsSme,
  injectSessionContext,
  ProductStoreService,
  ProductType,
  VoxiloUrlFactoryService,
} from '@care-core';
import { combineLatest, map, take } from 'rxjs';
import { VoxiloType } from '../mailboxes/voxilo.model';
import { subpageVoxilo, VoxiloSubpage } from '../subpage/subpage-voxilo';
import { VoxiloGenericCardComponent } from '../subpage/voxilo-generic-card.component';
import { VoxiloSubpageComponent } from '../subpage/voxilo-subpage.component';
import { VoxiloDelayGreetingComponent } from './delay-greeting.component';

/** The ways to a mailbox's faxes. All of them lead to the portal. */
@Component({
  selector: 'care-voxilo-fax',
  imports: [VoxiloDelayGreetingComponent, VoxiloGenericCardComponent, VoxiloSubpageComponent],
  template: `
    <care-voxilo-subpage [voxilo]="selectedVoxilo()">
      @if (offer(); as offer) {
        <div class="card-grid">
          @for (card of offer.cards; track card.cardName) {
            @if (card.show) {
              <care-voxilo-generic-card productCategory="voxilo-fax" [configuration]="card" />
            }
          }
          @if (isSme() && hasHlvn()) {
            <care-voxilo-delay-greeting [changeGreetingUrl]="offer.changeGreetingUrl" />
          }
        </div>
      }
    </care-voxilo-subpage>
  `,
})
export class VoxiloFaxComponent {
  /**
   * Asked for `hasHlvn` alone, which settles on the first pair of answers. Until then that signal
   * is undefined and the delay card stays hidden. Missing telephony subscriptions count as none,
   * and the bundle items then decide.
   */
  private readonly productStoreService = inject(ProductStoreService);
  private readonly urls = inject(VoxiloUrlFactoryService);
  private readonly sessionContext = injectSessionContext();

  protected readonly selectedVoxilo = subpageVoxilo(VoxiloSubpage.FAX, { once: true });
  protected readonly isSme = injectIsSme();
  /** The customer has business telephony. */
  protected readonly hasHlvn = toSignal(
    combineLatest([
      this.productStoreService.selectAccessIndependentTelephonySubscriptions(),
      this.productStoreService.selectBundleItemsModel(),
    ]).pipe(
      take(1),
      map(
        ([subscriptions, bundleItems]) =>
          subscriptions?.some(({ productType }) => productType === ProductType.PLEXO_BUNDLE_BASE) ||
          bundleItems.some(({ productType }) => productType === ProductType.PLEXO_M2M),
      ),
    ),
  );

  protected readonly offer = computed(() => {
    const voxilo = this.selectedVoxilo();
    const context = this.sessionContext();
    // Each address needs both values. Without them the grid is not rendered at all, so there is
    // never a card without a target.
    if (!voxilo || !context) return undefined;

    const { phoneNumber } = voxilo.msisdn;
    const faxUrl = (mode: string) => this.urls.getVoxiloFaxServiceUrl(context, phoneNumber, mode);
    // Changing the fax number and the greeting belongs to this service, while reading and sending
    // faxes goes to the one above.
    const configurationUrl = (mode: string) => this.urls.getVoxiloConfigurationServiceUrl(context, phoneNumber, mode);
    // One flag for all four cards. For other mailbox types they are still built but skipped by the
    // template, and `changeGreetingUrl` remains usable.
    const show = voxilo.type === VoxiloType.PRO;
    return {
      cards: [
        createCard('RECEIVED', faxUrl('showFaxes')),
        createCard('SENT', faxUrl('showSentFaxes')),
        createCard('SEND', faxUrl('showCreateFax')),
        createCard('FORWARD', configurationUrl('changeFaxNumber')),
      ].map((card) => ({ ...card, show })),
      changeGreetingUrl: configurationUrl('changeGreeting'),
    };
  });
}

/**
 * Derives the names and keys from the group: `SENT` gives the card `tile-fax-sent`, the title
 * `VOXILO.FAX.SENT.TITLE` and the label `fax-sent`. A further group needs its four texts under the
 * same scheme. The template tracks cards by `cardName`, so a group may occur only once.
 */
const createCard = (group: 'RECEIVED' | 'SENT' | 'SEND' | 'FORWARD', url: string) => ({
  cardName: `tile-fax-${group.toLowerCase()}`,
  titleKey: `VOXILO.FAX.${group}.TITLE`,
  descriptionKey: `VOXILO.FAX.${group}.DESCRIPTION`,
  buttonKey: `VOXILO.FAX.${group}.BUTTON`,
  agentInfoKey: `VOXILO.FAX.${group}.AGENT_INFO`,
  trackingLabel: `fax-${group.toLowerCase()}`,
  url,
});
