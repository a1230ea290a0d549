import { Component } from '@angular/core';
import { injectResidentialSeasonEvent } from './season-event';
import { SeasonEventType } from './season-event-type';

/** Snow that falls over the nearest positioned container, and lets every tap through. No page places it. */
@Component({
  selector: 'care-snowflakes',
  template: `
    @if (letItSnow()) {
      @for (layer of layers; track layer) {
        <div [class]="layer.visibility" aria-hidden="true">
          @for (flake of layer.flakes; track $index) {
            <i></i>
          }
        </div>
      }
    }
  `,
  styleUrl: './snowflakes.component.scss',
})
export class SnowflakesComponent {
  protected readonly letItSnow = injectResidentialSeasonEvent(SeasonEventType.LET_IT_SNOW);

  protected readonly layers = [
    { visibility: 'hidden-sm-down', flakes: Array.from({ length: 54 }) },
    { visibility: 'hidden-md-up', flakes: Array.from({ length: 30 }) },
  ];
}
