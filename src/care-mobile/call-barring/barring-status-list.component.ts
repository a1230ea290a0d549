import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { injectTexts } from '../texts/texts';
import { isBarred, MobileBarring } from './mobile-barring';

/** Says of each barring whether it holds. */
@Component({
  selector: 'care-barring-status-list',
  imports: [TranslatePipe],
  template: `
    <ul class="bullet-list">
      @for (barring of barrings(); track $index) {
        <li>
          {{ 'CALL_BARRING.NAMES.' + barring.type.name | translate }}:
          <strong>{{ t(isBarred(barring) ? 'BARRED' : 'NOT_BARRED') }}</strong>
        </li>
      }
    </ul>
  `,
  styles: ':host { display: block; } strong { white-space: nowrap; }',
})
export class BarringStatusListComponent {
  readonly barrings = input.required<readonly MobileBarring[]>();

  protected readonly t = injectTexts('CALL_BARRING.BARRING_SETTINGS');
  protected readonly isBarred = isBarred;
}
