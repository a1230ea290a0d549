/*
 * Lists phone numbers as formatted bullets; rows are tracked by their position, so the same number
 * may occur twice without its rows clashing.
 */
import { Component, input } from '@angular/core';
import { CarePhoneNumberFormattedPipe } from '@care-core';

@Component({
  selector: 'care-voxilo-number-list',
  imports: [CarePhoneNumberFormattedPipe],
  template: `
    <ul class="bullet-list">
      @for (number of numbers(); track $index) {
        <li>{{ number | carePhoneNumberFormatted }}</li>
      }
    </ul>
  `,
  styles: ':host { display: block; }',
})
export class VoxiloNumberListComponent {
  readonly numbers = input.required<string[]>();
}
