/*
 * Shows the user of the storage account on a card. `facts` turns the product into labelled lines
 * for the template, which also gets the links, the texts and a tracker.
 */
import { Component, computed, inject, input } from '@angular/core';
import { CARD_KIT, injectIsPhoneView } from '@care-ui';
import { injectTracker } from '@front-end-library';
import { MyVaultoProduct } from '../my-vaulto.service';
import { injectTexts } from '../texts/texts';
import { MyVaultoLinkService } from './my-vaulto-link.service';

@Component({
  selector: 'care-my-vaulto-linkage-info',
  imports: [CARD_KIT],
  templateUrl: './my-vaulto-linkage-info.component.html',
})
export class MyVaultoLinkageInfoComponent {
  readonly myVaultoProduct = input.required<MyVaultoProduct>();

  protected readonly links = inject(MyVaultoLinkService);
  protected readonly t = injectTexts('MY_VAULTO_HUB.PRODUCT.LINKAGE_INFO');
  protected readonly tracker = injectTracker('tile-linkage-info', 'myvaulto');
  protected readonly isTile = injectIsPhoneView();

  /** What is known of the user. */
  protected readonly facts = computed(() => {
    const { firstName, lastName, userName, email } = this.myVaultoProduct();
    // Joining only the names that are there leaves no stray space: without a first name the last
    // name stands alone. With neither the value is empty and the last filter drops the line, as it
    // does for a missing user name or email.
    return [
      { label: this.t('USER'), value: [firstName, lastName].filter(Boolean).join(' ') },
      { label: this.t('USERNAME'), value: userName },
      { label: this.t('EMAIL'), value: email },
    ].filter(({ value }) => value);
  });
}
