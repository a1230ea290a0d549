import { Component, computed, input } from '@angular/core';
import { LinkModel } from '@care-core';
import { RelatedTopicsComponent } from '@care-ui';
import { AriaCardLocation } from '@front-end-library';
import { injectTexts } from '../texts/texts';

const TOPICS = [
  ['INTERNET_SECURITY', 'help-internet-security'],
  ['FIXORA', 'my-service'],
  ['SECURITY_TIPS', 'security-tips'],
  ['TARVELO_SECURITY', 'tarvelo-security'],
] as const;

@Component({
  selector: 'care-internet-security-related-topics',
  imports: [RelatedTopicsComponent],
  template: `<care-related-topics [linkList]="linkList()" [cardLocation]="AriaCardLocation.SUBPAGE" />`,
})
export class InternetSecurityRelatedTopicsComponent {
  /** The links wait for it. */
  readonly trackingCategory = input<string>();

  private readonly t = injectTexts('INTERNET_SECURITY_SUBPAGE.RELATED_TOPICS.LINKS');

  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly linkList = computed((): LinkModel[] => {
    const trackingProductCategory = this.trackingCategory();
    if (!trackingProductCategory) return [];

    return TOPICS.map(([name, trackingLabel]) => ({
      labelKey: `INTERNET_SECURITY_SUBPAGE.RELATED_TOPICS.LINKS.${name}.TEXT`,
      url: this.t(`${name}.URL`),
      trackingLocation: 'tile-link-list',
      trackingProductCategory,
      trackingLabel,
    }));
  });
}
