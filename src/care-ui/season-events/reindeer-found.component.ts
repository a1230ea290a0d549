import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { ReindeerJokeComponent } from './reindeer-joke.component';

/** What Tobbo says when he is found; it stands inside his flyout. */
@Component({
  selector: 'care-reindeer-found',
  imports: [ReindeerJokeComponent, TranslatePipe],
  template: `
    <p>{{ 'SEASON_EVENTS.TOBBO.FOUND' | translate }} {{ 'SEASON_EVENTS.TOBBO.TIP_TITLE' | translate }}</p>
    <p>{{ 'SEASON_EVENTS.TOBBO.TIP_TEXT_' + tipType() | translate }}</p>
    <care-reindeer-joke />
    <p>{{ 'SEASON_EVENTS.TOBBO.GREETING' | translate }}</p>
  `,
  host: { class: 'stack' },
})
export class ReindeerFoundComponent {
  readonly tipType = input.required<'WLAN' | 'MOBILE_PAYMENT'>();
}
