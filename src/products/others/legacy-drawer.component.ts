import { Component, computed, inject } from '@angular/core';
import { HomescreenUrlFactoryService, InfoBoxType, injectSessionContext, LinkModel } from '@care-core';
import { DrawerComponent, LinkListComponent } from '@care-ui';

/** Older products are managed on the former home page of the web site. */
@Component({
  selector: 'care-legacy-drawer',
  imports: [DrawerComponent, LinkListComponent],
  template: `
    <care-drawer adobeTargetLabel="legacy-drawer" [infoBoxTypes]="infoBoxTypes" [sessionContext]="sessionContext()">
      <care-link-list drawer-right [linkList]="legacyUrlList()" />
    </care-drawer>
  `,
  styles: ':host { display: block; }',
})
export class LegacyDrawerComponent {
  private readonly urls = inject(HomescreenUrlFactoryService);

  protected readonly infoBoxTypes = [InfoBoxType.LEGACY];
  protected readonly sessionContext = injectSessionContext();

  protected readonly legacyUrlList = computed((): LinkModel[] => {
    const sessionContext = this.sessionContext();
    if (!sessionContext) return [];

    return [
      {
        labelKey: 'INFOBOX.BUTTON.LEGACY',
        trackingLabel: 'to-older-products',
        trackingProductCategory: 'legacy-drawer-links',
        trackingLocation: '',
        url: this.urls.createHomePageUrl(sessionContext),
      },
    ];
  });
}
