import { Component, computed, inject, input } from '@angular/core';
import { DashboardUrlFactoryService } from '@care-core';
import { LinkComponent } from '@care-ui';
import { VoxiloModel, VoxiloType } from '../mailboxes/voxilo.model';
import { injectTexts } from '../texts/texts';

@Component({
  selector: 'care-voxilo-hub-links',
  imports: [LinkComponent],
  template: `
    @for (link of links(); track link.label) {
      <care-link
        trackingLocation="hub-navigation"
        trackingProductCategory="voxilo-hub"
        [trackingLabel]="link.label"
        [link]="link.url"
        [linkTitle]="link.title"
        [linkDescription]="link.description"
      />
    }
  `,
  host: { class: 'hub-links' },
})
export class VoxiloHubLinksComponent {
  readonly voxiloInfo = input.required<VoxiloModel>();

  private readonly urls = inject(DashboardUrlFactoryService);
  private readonly allLinks = [
    { subpage: 'MESSAGES', label: 'voice-messages', urlOf: this.urls.getVoxiloMessagesSubpageUrl, needsPro: true },
    { subpage: 'GREETINGS', label: 'greetings', urlOf: this.urls.getVoxiloGreetingsSubpageUrl, needsPro: false },
    { subpage: 'SETTINGS', label: 'settings', urlOf: this.urls.getVoxiloSettingsSubpageUrl, needsPro: false },
    { subpage: 'FAX', label: 'fax', urlOf: this.urls.getVoxiloFaxSubpageUrl, needsPro: true },
  ] as const;
  private readonly t = injectTexts('VOXILO.HUB.HUB_LINKS');

  protected readonly links = computed(() => {
    const { msisdn, type } = this.voxiloInfo();
    return this.allLinks
      .filter(({ needsPro }) => !needsPro || type === VoxiloType.PRO)
      .map(({ subpage, label, urlOf }) => ({
        label,
        url: urlOf(msisdn.phoneNumberHash),
        title: this.t(`${subpage}.TITLE`),
        description: this.t(`${subpage}.DESCRIPTION`),
      }));
  });
}
