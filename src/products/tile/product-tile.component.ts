import { booleanAttribute, Component, computed, DestroyRef, inject, input, output, signal } from '@angular/core';
import { takeUntilDestroyed, toObservable, toSignal } from '@angular/core/rxjs-interop';
import {
  CarePhoneNumberFormattedPipe,
  CustomerStoreService,
  ItemModel,
  LinkTaps,
  orElse,
  ProductType,
  UrlService,
  UserStoreService,
} from '@care-core';
import { describeTap, TileComponent, TileContent } from '@care-ui';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { combineLatest, EMPTY, finalize, map, Observable, of, switchMap, take, takeUntil, timer } from 'rxjs';
import { isLegacy, opensInNewTab } from './product-kinds';
import { ProductLinkService } from './product-link.service';

/** In milliseconds: a quick answer comes without a spinner. */
const SPINNER_DELAY = 300;

/** One product in a list. A tap opens the product's page on the web or tells the list that it was selected. */
@Component({
  selector: 'care-product-tile',
  imports: [TileComponent, TranslatePipe],
  templateUrl: './product-tile.component.html',
  styles: ':host { display: grid; }',
})
export class ProductTileComponent {
  readonly product = input.required<ItemModel>();
  readonly bundleName = input<string>();
  /** The product whose hub is open. */
  readonly selectedProduct = input<ItemModel>();
  readonly hasAlert = input(false, { transform: booleanAttribute });
  readonly noAccess = input(false, { transform: booleanAttribute });
  readonly hasChevron = input(false, { transform: booleanAttribute });
  /** Shows what the parent marks with `stateTemplate`. */
  readonly showState = input(false, { transform: booleanAttribute });
  readonly tileBackgroundWhite = input(false, { transform: booleanAttribute });
  /** When its first value is true, a tap selects the product although it has a link. It waits for that, but not long. */
  readonly suppressLinkAction = input<Observable<boolean>>(of(false));
  readonly onItemSelect = output<ItemModel>();

  private readonly productLinkService = inject(ProductLinkService);
  private readonly userStoreService = inject(UserStoreService);
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly urlService = inject(UrlService);
  private readonly translate = inject(TranslateService);
  private readonly linkTaps = inject(LinkTaps);
  private readonly phoneNumber = inject(CarePhoneNumberFormattedPipe);
  private readonly destroyRef = inject(DestroyRef);

  /** What a tap leads to may have to be asked for first. */
  private readonly isTapUnderWay = signal(false);
  protected readonly isBusy = toSignal(
    toObservable(this.isTapUnderWay).pipe(
      switchMap((isUnderWay) => (isUnderWay ? timer(SPINNER_DELAY).pipe(map(() => true)) : of(false))),
    ),
  );
  protected readonly hasLinkFailed = signal(false);

  protected readonly isSelected = computed(() => this.product().id === this.selectedProduct()?.id);
  protected readonly isBusinessService = computed(() => this.product().productType === ProductType.BUSINESS_SERVICE);
  protected readonly iconFlip = computed(() => (isLegacy(this.product()) ? 'vertical' : 'none'));
  protected readonly analytics = computed(() => describeTap(this.product(), this.selectedProduct(), this.bundleName()));

  protected readonly tile = computed((): TileContent => {
    const { productType, iconClass } = this.product();
    const { name, description } = this.texts();
    const lines = productType === ProductType.VOIP ? [description, name] : [name, description];
    const [title = '', subTitle, more] = [...lines, this.devices()].filter(Boolean);
    if (this.hasLinkFailed()) return { title, problem: 'PRODUCTLISTING.LINK_FAILED', iconClass };
    return { title, subTitle, description: more, iconClass };
  });

  protected readonly spokenText = computed(() => {
    const { productType } = this.product();
    const { name, description } = this.texts();
    return [stackPrefixes[productType], name, description, this.devices(), this.otherNumbers()]
      .flatMap((text) => (text ? this.translate.instant(text) : []))
      .join(' ');
  });

  private readonly texts = computed(() => {
    const { productType, name, description } = this.product();
    // The number of a mailbox comes as it is shown.
    if (productType === ProductType.VOXILO) return { name, description };
    return { name: this.phoneNumber.transform(name), description: this.phoneNumber.transform(description) };
  });

  /** How many devices share the number of a line. */
  private readonly devices = computed(() => {
    const { productType, subDescription } = this.product();
    if (productType !== ProductType.MOBILE || !subDescription) return '';
    return `(${subDescription} ${this.translate.instant('MULTIDEVICE.LABEL.DESCRIPTION')})`;
  });

  /** The second number of a telephone line, or how many it has. */
  private readonly otherNumbers = computed(() => {
    const { productType, description, subDescription } = this.product();
    const hasOthers = productType === ProductType.VOIP && subDescription !== description;
    return hasOthers ? this.phoneNumber.transform(subDescription) : '';
  });

  protected selectItem(): void {
    if (this.isTapUnderWay()) return;

    this.linkTaps.next();
    this.isTapUnderWay.set(true);
    this.hasLinkFailed.set(false);
    const product = this.product();
    this.suppressLinkAction()
      .pipe(
        orElse(false),
        take(1),
        switchMap((isSuppressed) => {
          if (!isSuppressed && this.productLinkService.hasProductLink(product)) return this.createLink(product);
          this.onItemSelect.emit(product);
          return EMPTY;
        }),
        takeUntil(this.linkTaps),
        finalize(() => this.isTapUnderWay.set(false)),
        takeUntilDestroyed(this.destroyRef),
      )
      .subscribe({
        next: (address) => this.openLink(product, address),
        error: () => this.hasLinkFailed.set(true),
      });
  }

  private createLink(product: ItemModel): Observable<string> {
    return combineLatest([this.userStoreService.selectUser(), this.customerStoreService.selectCustomer()]).pipe(
      take(1),
      switchMap(([user, { vcn = '' }]) => this.productLinkService.createProductLink(product, user, vcn)),
      take(1),
    );
  }

  private openLink(product: ItemModel, address: string): void {
    if (opensInNewTab(product)) this.urlService.navigateToUrlInNewTab(address);
    else this.urlService.navigateToUrl(address);
  }
}

const stackPrefixes: Partial<Record<ItemModel['productType'], string>> = {
  [ProductType.MOBILE_VOICE_STACKED]: 'STACKED.TILE.ARIA.MOBILE',
  [ProductType.MOBILE_DATA_STACKED]: 'STACKED.TILE.ARIA.MOBILE',
  [ProductType.MOBILE_PREPAID_PPB_STACKED]: 'STACKED.TILE.ARIA.MOBILE',
  [ProductType.VOXILO_STACKED]: 'STACKED.TILE.ARIA.SUBSCRIPTIONS_OF',
};
