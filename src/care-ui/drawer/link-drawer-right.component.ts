import { Component, input } from '@angular/core';
import { LinkModel } from '@care-core';
import { TrackingDirective } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { LinkListComponent } from '../links/link-list.component';

/** A right half for the drawer: links, and the way to the product's settings. No page places it. */
@Component({
  selector: 'care-link-drawer-right',
  imports: [LinkListComponent, TrackingDirective, TranslatePipe],
  template: `
    <care-link-list [linkList]="drawerUrlList()" />
    @if (settingAndServicesUrl(); as address) {
      <div class="buttons button-group--responsive">
        <a
          class="button"
          [href]="address"
          qoxTracking
          trackingAction="button"
          trackingLocation="tile-link-list"
          trackingLabel="settings-services"
          [trackingProductCategory]="trackingProductCategory()"
          >{{ 'DRAWER.LINK.SETTINGS_AND_SERVICES' | translate }}</a
        >
      </div>
    }
  `,
})
export class LinkDrawerRightComponent {
  readonly drawerUrlList = input<readonly LinkModel[] | null>();
  readonly settingAndServicesUrl = input<string | null>();
  readonly trackingProductCategory = input<string | null>();
}
