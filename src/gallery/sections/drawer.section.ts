import { Component } from '@angular/core';
import { LinkModel } from '@care-core';
import { DrawerComponent, HubLoaderComponent, LinkDrawerRightComponent } from '@care-ui';
import { EMPTY } from 'rxjs';

const tracking = { trackingLocation: 'gallery', trackingProductCategory: 'gallery', trackingLabel: 'link' };

@Component({
  selector: 'care-drawer-section',
  imports: [DrawerComponent, HubLoaderComponent, LinkDrawerRightComponent],
  template: `
    <div class="container group">
      <h3>Below its tile</h3>
      <div class="tiles">
        <div class="box box--active"><span class="box__title">Festnetz analog</span></div>
        <care-drawer hasPartialContentLoadingError [infoBoxTypes]="['LEGACY']">
          <h3 drawer-outer-left>Ältere Produkte</h3>
          <p drawer-left>044 000 00 11</p>
          <care-link-drawer-right
            drawer-right
            settingAndServicesUrl="https://www.tarvelo.example/einstellungen"
            [drawerUrlList]="links"
          />
        </care-drawer>
        <div class="box"><span class="box__title">Tarvelo TV M</span></div>
      </div>
    </div>
    <care-drawer hasContentLoadingError />
    <care-hub-loader status="LOADING" />
  `,
})
export default class DrawerSection {
  protected readonly links: LinkModel[] = [
    { ...tracking, labelKey: 'Rechnungen', url: '/rechnungen' },
    { ...tracking, labelKey: 'Verbindungen', url: EMPTY },
  ];
}
