/*
 * Shows a single row that leads to the shop finder, with its address from the link service and its
 * texts from the translations.
 */
import { Component, inject } from '@angular/core';
import { LinkService } from '@app-shell';
import { VynIcon } from '@design-system';
import { TranslatePipe } from '@ngx-translate/core';

/**
 * The address is bound in the template, so the link service is asked again whenever the view is
 * checked. The negative outline offset draws the focus ring inside the link, where a clipping
 * container cannot cut it off.
 */
@Component({
  selector: 'kiv-shopfinder',
  imports: [TranslatePipe, VynIcon],
  template: `
    <a [href]="links.getLink('PREWORLD', 'SHOP_FINDER')">
      <h2 class="sheet__title">{{ 'PREWORLD.SHOPFINDER.TITLE' | translate }}</h2>
      <span class="row">
        <vyn-icon class="pointer" size="3" iconName="icon-map-pointer" colorClass="gray" />
        <span class="row__text">
          <span class="row__title">{{ 'PREWORLD.SHOPFINDER.HEADER' | translate }}</span>
          <span class="row__second">{{ 'PREWORLD.SHOPFINDER.TEXT' | translate }}</span>
        </span>
        <vyn-icon class="chevron" size="2" iconName="icon-chevron-small-right" colorClass="int-gray--active" />
      </span>
    </a>
  `,
  styles: `
    a {
      display: block;
      outline-offset: -3px;
      text-decoration: none;
    }

    .pointer {
      margin-inline: -4px;
    }
  `,
})
export class ShopfinderComponent {
  protected readonly links = inject(LinkService);
}
