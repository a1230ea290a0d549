/*
 * Follows the router of an account for display and looks up the bundle needed to order a new one.
 * The two are loaded apart, so the router can be shown while the bundle is still unknown. An order
 * joins them: it takes its data from the bundle but runs on the router's walk, which shows its
 * progress and errors.
 */
import { Component, inject, input } from '@angular/core';
import { ProductType, sideAnswer } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { CardState, cardWalk, LocationRef, WindowRef } from '@front-end-library';
import { map } from 'rxjs';
import { RouterStoreService } from '../../device/router-store.service';
import { InternetBundleService } from '../../line/internet-bundle.service';
import { injectTexts } from '../../texts/texts';
import { injectWlanTracker } from '../wlan-tracker';
import { InternetContractService } from './internet-contract.service';

/** Which router the customer has, and the way to a new one. */
@Component({
  selector: 'care-router-information',
  imports: [CARD_KIT],
  templateUrl: './router-information.component.html',
})
export class RouterInformationComponent {
  readonly accountNumber = input.required<string>();
  readonly vcn = input<string>();
  readonly parentTrackingLocation = input<string>();

  private readonly routers = inject(RouterStoreService);
  private readonly bundles = inject(InternetBundleService);
  private readonly internetContractService = inject(InternetContractService);
  private readonly windowRef = inject(WindowRef);
  private readonly locationRef = inject(LocationRef);
  private readonly tracker = injectWlanTracker('tile-your-router', this.parentTrackingLocation);

  protected readonly t = injectTexts('WLAN_SUBPAGE');
  protected readonly walk = cardWalk({
    subject: this.accountNumber,
    // The second argument is passed through so that the store can tell a repeated load from a
    // first one.
    load: (accountNumber, again) => this.routers.followRouter(accountNumber, again),
  });
  protected readonly contract = sideAnswer(this.accountNumber, (accountNumber) =>
    this.bundles.findInternetBundle(accountNumber).pipe(
      map((bundle) => {
        const item = bundle?.items.find(({ productType }) => productType === ProductType.BUNDLE);
        // Without an integration id no order address can be requested, so the result is undefined,
        // just as for a missing bundle.
        return item?.integrationId ? { item, line: bundle?.bundleAdditionalParameters } : undefined;
      }),
    ),
  );

  protected orderNewRouter(): void {
    const contract = this.contract();
    // Does nothing while the bundle is loading or unfit for an order.
    if (!contract) return;

    const { item, line } = contract;
    this.walk.ask({
      send: () => {
        this.tracker.track('button', 'order-new-router');
        return this.internetContractService.getNewRouterLink(
          item.integrationId,
          this.vcn(),
          this.locationRef.nativeLocation.href,
          item.selectedAccessId,
          line?.mainAccessTechnology,
          line?.zorinId,
        );
      },
      errorState: CardState.INITIAL_ERROR,
      // Replaces the current page, which is why its own address was sent along as the return
      // address.
      done: (address) => this.windowRef.nativeWindow.open(address, '_self'),
    });
  }
}
