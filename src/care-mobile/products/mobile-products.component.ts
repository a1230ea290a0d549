import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { ProductStoreService, ResponsiveService } from '@care-core';
import { ScrollToHubDirective } from '@care-ui';
import { TranslatePipe } from '@ngx-translate/core';
import { MobileTileComponent } from './mobile-tile.component';

/** The customer's mobile lines on the products page. */
@Component({
  selector: 'care-mobile-products',
  imports: [MobileTileComponent, ScrollToHubDirective, TranslatePipe],
  template: `
    @if (mobiles()?.length) {
      <section class="container group">
        <h2 [attr.aria-label]="'PRODUCTLISTING.MOBILES.ARIA' | translate">
          {{ 'PRODUCTLISTING.MOBILES.TITLE' | translate }}
        </h2>
        <div class="tiles">
          @for (mobile of mobiles(); track mobile.id || mobile.name) {
            <care-mobile-tile
              careScrollToHub
              [mobile]="mobile"
              [selectedMobile]="selectedMobile()"
              [forProduct]="mobile"
              [currentProduct]="selectedMobile()"
              [currentBreakpoint]="breakpointChange()?.breakpoint"
            />
          }
        </div>
      </section>
    }
  `,
})
export class MobileProductsComponent {
  protected readonly mobiles = toSignal(inject(ProductStoreService).selectMobileSubscriptions());
  protected readonly breakpointChange = toSignal(inject(ResponsiveService).onBreakpointChange());
  private readonly query = toSignal(inject(ActivatedRoute).queryParamMap);

  /** The address names it. Lines that are only links have no id. */
  protected readonly selectedMobile = computed(() => {
    const hub = this.query()?.get('hub');
    return hub ? this.mobiles()?.find(({ id }) => id === hub) : undefined;
  });
}
