import { Component, computed, inject, input } from '@angular/core';
import { CARD_KIT, injectIsPhoneView } from '@care-ui';
import { injectTracker } from '@front-end-library';
import { MyVaultoUtilService } from '../my-vaulto-util.service';
import { MyVaultoProduct } from '../my-vaulto.service';
import { injectTexts } from '../texts/texts';
import { MyVaultoLinkService } from './my-vaulto-link.service';

@Component({
  selector: 'care-my-vaulto-storage-space-info',
  imports: [CARD_KIT],
  templateUrl: './my-vaulto-storage-space-info.component.html',
})
export class MyVaultoStorageSpaceInfoComponent {
  readonly myVaultoProduct = input.required<MyVaultoProduct>();

  private readonly util = inject(MyVaultoUtilService);

  protected readonly links = inject(MyVaultoLinkService);
  protected readonly t = injectTexts('MY_VAULTO_HUB.PRODUCT.STORAGE_SPACE_INFO');
  protected readonly tracker = injectTracker('tile-storage-space-info', 'myvaulto');
  protected readonly isTile = injectIsPhoneView();

  protected readonly isLightSubscription = computed(() => this.util.isLightSubscription(this.myVaultoProduct()));
  protected readonly usedSpaceFormatted = computed(() =>
    this.util.formatBytes(this.myVaultoProduct().usedSpaceInBytes),
  );
  protected readonly maxSpaceFormatted = computed(() => this.util.formatBytes(this.myVaultoProduct().maxSpaceInBytes));

  protected readonly remainingText = computed(() => {
    const amounts = { left: this.usedSpaceFormatted(), max: this.maxSpaceFormatted() };
    return this.t('SPACE_LEFT', amounts).replaceAll('colorize', 'span');
  });

  /** In percent. Any use can be seen, and the bar is full only when the space is used up exactly. */
  protected readonly barWidth = computed(() => {
    const used = Number(this.myVaultoProduct().usedSpaceInBytes) || 0;
    const max = Number(this.myVaultoProduct().maxSpaceInBytes) || 0;
    if (used === 0) return 0;
    return used === max ? 100 : Math.min(Math.max((used / max) * 100, 2), 98);
  });
}
