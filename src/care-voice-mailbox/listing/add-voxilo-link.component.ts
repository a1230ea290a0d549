import { Component, inject } from '@angular/core';
import { HubLinkDirective } from '@care-ui';
import { VynIcon } from '@design-system';
import { injectTracker } from '@front-end-library';
import { VoxiloNavigationService } from '../mailboxes/voxilo-navigation.service';
import { injectTexts } from '../texts/texts';

@Component({
  selector: 'care-add-voxilo-link',
  imports: [HubLinkDirective, VynIcon],
  template: `
    <a [careHubLink]="navigateToAddVoxiloUrl">
      <vyn-icon iconName="icon-plus-box" size="4" aria-hidden="true" />
      {{ t('LINK') }}
    </a>
  `,
  styles: `
    a {
      display: inline-flex;
      align-items: center;
      gap: var(--space-2);
      min-height: 44px;
      font-weight: 600;
      text-decoration: none;
    }
  `,
})
export class AddVoxiloLinkComponent {
  private readonly voxiloNavigationService = inject(VoxiloNavigationService);
  private readonly tracker = injectTracker('voxilo-hub', 'product-listing');

  protected readonly t = injectTexts('VOXILO.STACKED');

  protected readonly navigateToAddVoxiloUrl = () => {
    this.tracker.track('link', 'add-voxilo');
    this.voxiloNavigationService.navigateToAddVoxiloUrl();
  };
}
