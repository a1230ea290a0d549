import { Component } from '@angular/core';
import { CardComponent } from '@front-end-library';

/** Shapes in the place of a tile of the dashboard. Wide screens show none. No page places it. */
@Component({
  selector: 'care-card-tile-skeleton',
  imports: [CardComponent],
  template: `
    <qox-card class="hidden-lg-up" asTile [hoverEffect]="false" currentState="DEFAULT">
      <div card-title class="tile-title"><div class="skeleton-state__line_18_70"></div></div>
      <div card-content class="tile-content">
        <div class="skeleton-state__circle__light"></div>
        <div class="skeleton-state__line_16_50 margin-top-2"></div>
      </div>
    </qox-card>
  `,
  styles: `
    :host {
      display: block;
      width: 100%;
    }

    qox-card {
      --qox-card-accent: var(--line);
    }

    .tile-title,
    .tile-content {
      display: grid;
      justify-items: center;
    }

    .tile-title {
      margin-top: 0.25rem;
    }

    /* The body of a tile would be as narrow as the circle */
    .tile-content {
      grid-template-columns: minmax(0, 100vw);
    }
  `,
})
export class CardTileSkeletonComponent {}
