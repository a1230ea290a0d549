import { Component } from '@angular/core';
import { RouterOutlet } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';

/** The frame of a section. Its page is a `card-grid`, or a single card. */
@Component({
  selector: 'care-profile-settings-container',
  imports: [RouterOutlet, TranslatePipe],
  template: `
    <div class="page container card-grid">
      <h2 class="sr-only">{{ 'TITLES.MY_PROFILE' | translate }}</h2>
      <router-outlet />
    </div>
  `,
})
export class ProfileSettingsContainerComponent {}
