import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { DeepLinkQueryParameter, ItemModel, ProductStoreService, ResponsiveService } from '@care-core';
import { HubRenderService, ScrollToHubDirective } from '@care-ui';
import { TranslatePipe } from '@ngx-translate/core';
import { MobilesComponentService } from '../lines/mobiles-component.service';
import { MobilePanelComponent } from './mobile-panel.component';
import { MobileTileComponent } from './mobile-tile.component';

/** The customer's mobile lines on the products page. The one that the address names is open below its row. */
@Component({
  selector: 'care-mobile-products',
  imports: [MobilePanelComponent, MobileTileComponent, ScrollToHubDirective, TranslatePipe],
  templateUrl: './mobile-products.component.html',
})
export class MobileProductsComponent {
  private readonly mobilesComponentService = inject(MobilesComponentService);
  private readonly responsiveService = inject(ResponsiveService);
  private readonly hubRenderService = inject(HubRenderService);
  private readonly loadedMobiles = toSignal(inject(ProductStoreService).selectMobileSubscriptions());
  private readonly breakpointChange = toSignal(this.responsiveService.onBreakpointChange());
  private readonly query = toSignal(inject(ActivatedRoute).queryParamMap);

  protected readonly mobiles = computed(() => this.loadedMobiles() ?? []);
  protected readonly currentBreakpoint = computed(() => this.breakpointChange()?.breakpoint);
  private readonly mobilesPerRow = computed(() => this.responsiveService.getItemsPerRow(this.currentBreakpoint()));

  /** The address names it. Lines that are only links have no id. */
  protected readonly selectedMobile = computed(() => {
    const hub = this.query()?.get('hub');
    return hub ? this.mobiles().find(({ id }) => id === hub) : undefined;
  });

  protected showsPanelAfter(position: number, isLast: boolean): boolean {
    return this.hubRenderService.processHubInformation(
      this.selectedMobile(),
      this.mobiles(),
      position,
      isLast,
      this.mobilesPerRow(),
    ).showHub;
  }

  /** The list of a group scrolls to the line that the address names. */
  protected preventScrolling(mobile: ItemModel): boolean {
    const namesLine = !!this.query()?.has(DeepLinkQueryParameter.STACKED_HUB);
    return namesLine && this.mobilesComponentService.isVoiceStackedOrDataStacked(mobile);
  }
}
