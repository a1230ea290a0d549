import { booleanAttribute, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

const jokeCount = 4;

@Component({
  selector: 'care-reindeer-joke',
  imports: [TranslatePipe],
  template: `
    @if (includeTitle()) {
      <p>{{ 'SEASON_EVENTS.TOBBO.JOKE_TITLE' | translate }}</p>
    }
    <p>{{ 'SEASON_EVENTS.TOBBO.JOKES.JOKE_' + jokeNumber | translate }}</p>
  `,
})
export class ReindeerJokeComponent {
  readonly includeTitle = input(true, { transform: booleanAttribute });

  protected readonly jokeNumber = 1 + Math.floor(Math.random() * jokeCount);
}
