import { Component, inject } from '@angular/core';
import { NavigationService } from '@app-shell';
import { TranslatePipe } from '@ngx-translate/core';

/** Holds the place of a page that isn't built yet. */
@Component({
  selector: 'kiv-page-to-come',
  imports: [TranslatePipe],
  template: `
    @if (titles()[0]; as title) {
      <p>{{ title.key | translate }}</p>
    }
  `,
})
export class PageToComeComponent {
  protected readonly titles = inject(NavigationService).titles;
}
