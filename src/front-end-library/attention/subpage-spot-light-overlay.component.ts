import { Component, inject } from '@angular/core';
import { SpotLightService } from './spot-light.service';

/** Dims the page around a highlighted card, until the customer taps. */
@Component({
  selector: 'qox-subpage-spot-light-overlay',
  template: '',
  styles: ':host { position: fixed; inset: 0; z-index: 100; background: var(--backdrop); }',
  host: { '[hidden]': '!spotLight.highlighted()', '(click)': 'spotLight.end()' },
})
export class SubpageSpotLightOverlayComponent {
  protected readonly spotLight = inject(SpotLightService);
}
