/*
 * Loads the TV boxes of an account and words their number for the accordion's subtitle. The walk
 * fetches them through the store service and holds their state and content, from which isLoading
 * and the count line are computed. The subpage reads isLoading from outside to decide when to draw
 * what comes next.
 */
import { Component, computed, inject, input } from '@angular/core';
import { AccordionComponent, CARD_KIT } from '@care-ui';
import { CardState, cardWalk } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { AdditionalBoxComponent } from './additional-box.component';
import { BoxRelatedTopicsComponent } from './box-related-topics.component';
import { SettopBoxCardComponent } from './settop-box-card.component';
import { SettopBoxStoreService } from './settop-box-store.service';

/**
 * A non-breaking space isn't collapsed like an ordinary one, so the line keeps its height until
 * the count replaces it.
 */
const LINE_TO_COME = '\u00a0';

@Component({
  selector: 'care-box-accordion-item',
  imports: [AccordionComponent, AdditionalBoxComponent, BoxRelatedTopicsComponent, CARD_KIT, SettopBoxCardComponent],
  templateUrl: './box-accordion-item.component.html',
})
export class BoxAccordionItemComponent {
  readonly bavn = input<string>();

  private readonly settopBoxStoreService = inject(SettopBoxStoreService);

  protected readonly t = injectTexts('TV_SUBPAGES.BOX_INVENTORY');
  protected readonly walk = cardWalk({
    // Turns an empty account number into undefined, so that both mean that there is no subject.
    subject: () => this.bavn() || undefined,
    load: (bavn, again) => this.settopBoxStoreService.followSetTopBoxes(bavn, again),
  });
  /** Then nothing stands below, which the boxes would push away. Without an account number nothing is loaded. */
  readonly isLoading = computed(() => !!this.bavn() && this.walk.state() === CardState.INITIAL_LOADING);
  protected readonly countLine = computed(() => {
    // Zero is a known count and takes the plural text; only undefined means that there is no list.
    const nbBoxes = this.walk.content()?.length;
    if (nbBoxes === undefined) return LINE_TO_COME;
    return this.t(nbBoxes === 1 ? 'BOX_ACCORDION.NB_BOXES_ONE' : 'BOX_ACCORDION.NB_BOXES_MULTIPLE', { nbBoxes });
  });
}
