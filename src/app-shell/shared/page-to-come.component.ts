import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/** Holds the place of a page that isn't built yet. */
@Component({
  selector: 'kiv-page-to-come',
  imports: [TranslatePipe],
  template: `
    <div class="statement">
      <span class="statement__icon"><i class="icon icon-service" aria-hidden="true"></i></span>
      <p>{{ 'PAGE_TO_COME' | translate }}</p>
    </div>
  `,
})
export class PageToComeComponent {}
