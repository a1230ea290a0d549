import { AsyncPipe } from '@angular/common';
import { Component, computed, inject, linkedSignal, untracked } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute, Router } from '@angular/router';
import {
  buildEmptyItemModel,
  CustomerStoreService,
  DeepLinkQueryParameter,
  isInTime,
  ItemModel,
  ProductStoreService,
  ProductType,
  ResponsiveService,
  UserStoreService,
} from '@care-core';
import { EmailTileService } from '@care-mail';
import { HubRenderService, ScrollToHubDirective } from '@care-ui';
import { TranslatePipe } from '@ngx-translate/core';
import { of, switchMap, take } from 'rxjs';
import { isLegacy } from '../tile/product-kinds';
import { ProductTileComponent } from '../tile/product-tile.component';
import { AgentHintTileComponent } from './agent-hint-tile.component';
import { HubPageService } from './hub-page.service';
import { LegacyDrawerComponent } from './legacy-drawer.component';

/** What belongs neither to a mobile line nor to a place: e-mail, cloud storage, voice mailboxes and more. */
@Component({
  selector: 'care-other-products',
  imports: [
    AgentHintTileComponent,
    AsyncPipe,
    LegacyDrawerComponent,
    ProductTileComponent,
    ScrollToHubDirective,
    TranslatePipe,
  ],
  templateUrl: './other-products.component.html',
})
export class OtherProductsComponent {
  private readonly router = inject(Router);
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly emailTileService = inject(EmailTileService);
  private readonly responsiveService = inject(ResponsiveService);
  private readonly hubRenderService = inject(HubRenderService);
  protected readonly hubPageService = inject(HubPageService);

  protected readonly isLegacy = isLegacy;
  protected readonly isAgent = toSignal(inject(UserStoreService).isAgent());
  protected readonly breakpointChange = toSignal(this.responsiveService.onBreakpointChange());
  private readonly queryParams = toSignal(inject(ActivatedRoute).queryParamMap);

  private readonly subscriptions = toSignal(inject(ProductStoreService).selectOtherSubscriptions(), {
    initialValue: [],
  });
  /** Unset until the e-mail service has answered; null without one. */
  protected readonly emailTile = toSignal(
    this.customerStoreService
      .selectCustomerBavnOrUndefined()
      .pipe(switchMap((bavn) => (bavn ? this.emailTileService.getEmailTile(bavn) : of(null)))),
  );

  /** The e-mail stands first: the others wait for it, so that it doesn't push them away, but not for long. */
  protected readonly isEmailInTime = isInTime(this.emailTile);
  readonly isLoading = computed(() => this.emailTile() === undefined && this.isEmailInTime() === undefined);
  /** Stands where a late e-mail comes, and stays when none does. */
  protected readonly emailPlace = buildEmptyItemModel();
  protected readonly others = computed(() => {
    const substitute = this.isEmailInTime() === false ? this.emailPlace : [];
    return [this.emailTile() ?? substitute, this.subscriptions()].flat();
  });
  protected readonly placeholders = computed(() => [null, ...this.subscriptions()]);

  /** Another list or address undoes what the customer selected, a late e-mail doesn't. */
  protected readonly selectedItem = linkedSignal(() => {
    const id = this.queryParams()?.get('hub');
    return [untracked(this.emailTile), ...this.subscriptions()].find((item) => item?.id === id) ?? undefined;
  });

  protected selectItem(item: ItemModel): void {
    this.hubPageService
      .hasOpenPage(item)
      .pipe(take(1))
      .subscribe((isOpen) => {
        if (isOpen) void this.router.navigate(['/products', this.hubPageService.getPath(item)]);
        else this.selectedItem.update((selected) => (selected === item ? undefined : item));
      });
  }

  /** The drawer of older products opens below the row of their tile. */
  protected showsDrawerAfter(position: number, isLast: boolean): boolean {
    const selected = this.selectedItem();
    if (!selected || !isLegacy(selected)) return false;

    const perRow = this.responsiveService.getItemsPerRow(this.breakpointChange()?.breakpoint);
    return this.hubRenderService.processHubInformation(selected, this.others(), position, isLast, perRow).showHub;
  }

  /** The list of mailboxes scrolls to the one that the address names. */
  protected preventScrolling({ productType }: ItemModel): boolean {
    return productType === ProductType.VOXILO_STACKED && !!this.queryParams()?.has(DeepLinkQueryParameter.STACKED_HUB);
  }
}
