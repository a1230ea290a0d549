import { afterNextRender, Component, computed, input } from '@angular/core';
import { injectTracker } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { ShopBanner } from './shop-banner.service';

@Component({
  selector: 'kiv-shop-banner',
  imports: [TranslatePipe],
  template: `
    @let banner = shopBanner();
    <h2 class="sheet__title">{{ 'PREWORLD.SHOP_BANNER.HEADER' | translate }}</h2>
    <div class="sheet__text">
      <a [href]="banner.link" (click)="clicks.track('click', banner.trackingId)">
        <img
          loading="lazy"
          sizes="(max-width: 800px) 750px, (max-width: 1199px) 1080px, 1200px"
          [srcset]="srcSet()"
          [src]="banner.mCard"
          [alt]="'PREWORLD.SHOP_BANNER.ALT' | translate"
        />
      </a>
    </div>
  `,
  styles: `
    a,
    img {
      display: block;
      width: 100%;
      border-radius: var(--radius-control);
    }

    a {
      margin-top: var(--space-2);
    }

    /* Until the picture is there and brings its own */
    img {
      aspect-ratio: auto 9 / 2;
    }
  `,
})
export class ShopBannerComponent {
  readonly shopBanner = input.required<ShopBanner>();

  private readonly views = injectTracker('home', 'view');
  protected readonly clicks = injectTracker('home', 'click');

  protected readonly srcSet = computed(() => {
    const { mCard, lCard, xlCard } = this.shopBanner();
    return [`${mCard} 750w`, lCard && `${lCard} 1080w`, lCard && xlCard && `${xlCard} 1200w`]
      .filter(Boolean)
      .join(', ');
  });

  constructor() {
    afterNextRender(() => this.views.track('view', this.shopBanner().trackingId));
  }
}
