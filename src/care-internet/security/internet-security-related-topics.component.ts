/*
 * Turns a fixed list of topics into the links of a related-topics card. Texts and addresses come
 * from the translations, and the tracking category from the parent.
 */
import { Component, computed, input } from '@angular/core';
import { RelatedTopicsComponent, topicsOf } from '@care-ui';
import { injectTexts } from '../texts/texts';

/**
 * Pairs of a text key and a tracking label, in the order in which the links are passed on.
 */
const TOPICS = [
  ['INTERNET_SECURITY', 'help-internet-security'],
  ['FIXORA', 'my-service'],
  ['SECURITY_TIPS', 'security-tips'],
  ['TARVELO_SECURITY', 'tarvelo-security'],
] as const;

@Component({
  selector: 'care-internet-security-related-topics',
  imports: [RelatedTopicsComponent],
  template: `<care-related-topics [linkList]="linkList()" cardLocation="SUBPAGE" />`,
})
export class InternetSecurityRelatedTopicsComponent {
  readonly trackingCategory = input.required<string>();

  private readonly t = injectTexts('INTERNET_SECURITY_SUBPAGE.RELATED_TOPICS.LINKS');

  /**
   * For `FIXORA` this takes the text from `FIXORA.TEXT`, the address from `FIXORA.URL` and the
   * label `my-service`. A new tracking category rebuilds the list.
   */
  protected readonly linkList = computed(() => {
    const topic = topicsOf('INTERNET_SECURITY_SUBPAGE.RELATED_TOPICS.LINKS', this.trackingCategory(), 'tile-link-list');
    return TOPICS.map(([name, trackingLabel]) => topic(`${name}.TEXT`, trackingLabel, this.t(`${name}.URL`)));
  });
}
