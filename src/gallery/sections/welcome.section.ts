import { Component } from '@angular/core';
import { WelcomeMessageComponent } from '@care-ui';

@Component({
  selector: 'care-welcome-section',
  imports: [WelcomeMessageComponent],
  template: '<div class="examples"><care-welcome-message /></div>',
  styles: 'div.examples { background: var(--night); color: #fff; font: 400 1.375rem/1.875rem var(--font); }',
})
export default class WelcomeSection {}
