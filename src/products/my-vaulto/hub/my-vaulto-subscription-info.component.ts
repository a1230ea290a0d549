import { Component, computed, inject, input } from '@angular/core';
import { CARD_KIT, injectIsPhoneView } from '@care-ui';
import { injectTracker } from '@front-end-library';
import { MyVaultoUtilService } from '../my-vaulto-util.service';
import { MyVaultoProduct } from '../my-vaulto.service';
import { injectTexts } from '../texts/texts';
import { MyVaultoLinkService } from './my-vaulto-link.service';

@Component({
  selector: 'care-my-vaulto-subscription-info',
  imports: [CARD_KIT],
  templateUrl: './my-vaulto-subscription-info.component.html',
})
export class MyVaultoSubscriptionInfoComponent {
  readonly myVaultoProduct = input.required<MyVaultoProduct>();

  private readonly util = inject(MyVaultoUtilService);

  protected readonly links = inject(MyVaultoLinkService);
  protected readonly t = injectTexts('MY_VAULTO_HUB.PRODUCT.SUBSCRIPTION_INFO');
  protected readonly tracker = injectTracker('tile-subscription-info', 'myvaulto');
  protected readonly isTile = injectIsPhoneView();

  protected readonly isLightSubscription = computed(() => this.util.isLightSubscription(this.myVaultoProduct()));
  protected readonly isStandardSubscription = computed(() => this.util.isStandardSubscription(this.myVaultoProduct()));
  protected readonly maxSpaceFormatted = computed(() => this.util.formatBytes(this.myVaultoProduct().maxSpaceInBytes));
}
