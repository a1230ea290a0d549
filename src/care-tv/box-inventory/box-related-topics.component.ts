/*
 * Builds two help links, for setting up a box and for its remote control, from the models of an
 * account's boxes. The list comes from the same store slice as the accordion's. Once its entry is
 * there, the models are reduced to a single one, which picks the page and the tab.
 */
import { Component, computed, inject, input } from '@angular/core';
import { sideAnswer } from '@care-core';
import { injectIsPhoneView, RelatedTopicsComponent, topicsOf } from '@care-ui';
import { EMPTY } from 'rxjs';
import { injectTexts } from '../texts/texts';
import { SettopBoxStoreService } from './settop-box-store.service';
import { SettopBox } from './settop-box.service';

const topic = topicsOf('TV_SUBPAGES.BOX_INVENTORY.RELATED_TOPICS', 'box-inventory', 'tile-link-list');

const generalHelp = { setUpPage: 'tarvelo-tv.html', remoteControlTab: 0 };
const helpByModel = new Map([
  ['VX4000', { setUpPage: 'tarvelo-tv/tarvelo-box.html', remoteControlTab: 0 }],
  ['VX3300', { setUpPage: 'tarvelo-tv/tarvelo-tv-uhd-20.html', remoteControlTab: 1 }],
  ['VX3100', { setUpPage: 'tarvelo-tv/tarvelo-tv-box-20.html', remoteControlTab: 2 }],
]);

/** The help pages for the model that all boxes have; else, and when their list has failed, the general ones. */
@Component({
  selector: 'care-box-related-topics',
  imports: [RelatedTopicsComponent],
  template: `<care-related-topics [linkList]="relatedTopicLinks()" />`,
})
export class BoxRelatedTopicsComponent {
  readonly bavn = input<string>();

  private readonly settopBoxStoreService = inject(SettopBoxStoreService);
  private readonly t = injectTexts('TV_SUBPAGES.BOX_INVENTORY.RELATED_TOPICS');
  private readonly isPhone = injectIsPhoneView();
  /**
   * Without an account number EMPTY emits nothing, so there is no entry and the links stay away.
   */
  private readonly entry = sideAnswer(this.bavn, (bavn) =>
    bavn ? this.settopBoxStoreService.getSetTopBoxes(bavn) : EMPTY,
  );

  /**
   * Reads isPhone as well, so the links follow a change of view: they open in a new tab except on
   * a phone.
   */
  protected readonly relatedTopicLinks = computed(() => {
    const entry = this.entry();
    // No entry means that no load has ended yet. General links at this point could change under
    // the customer's finger.
    if (!entry) return [];

    // An entry without boxes is treated like an empty list and leads to the general pages.
    const model = getBoxModelForHelpUrl(entry.boxes ?? []);
    return [
      topic('BOX_INSTALLATION_LINK.TITLE', 'tv-setup', this.getBoxConfigurationHelpUrl(model)),
      topic('REMOTE_CONTROL_LINK.TITLE', 'tv-remotecontrol', this.getRemoteControlHelpUrl(model)),
    ].map((link) => ({ ...link, openInNewTab: !this.isPhone() }));
  });

  private getBoxConfigurationHelpUrl(model: string): string {
    return this.t('BOX_INSTALLATION_LINK.BASE_URL') + helpOf(model).setUpPage;
  }

  private getRemoteControlHelpUrl(model: string): string {
    return `${this.t('REMOTE_CONTROL_LINK.BASE_URL')}#tab=${helpOf(model).remoteControlTab}`;
  }
}

function getBoxModelForHelpUrl(boxes: SettopBox[]): string {
  // The set drops repeats: VX3100 twice leaves one model, which is returned. VX3300 and VX4000
  // leave two and an empty list none, which both give 'multiple'.
  const models = [...new Set(boxes.map(({ model }) => model))];
  return models.length === 1 ? models[0] : 'multiple';
}

/**
 * 'multiple' isn't a key of the map, so it gets the general help in the same way as an unknown
 * model.
 */
const helpOf = (model: string) => helpByModel.get(model) ?? generalHelp;
