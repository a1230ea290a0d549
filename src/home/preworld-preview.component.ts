import { Component } from '@angular/core';
import { LoginBoxComponent } from '@app-shell';
import { TranslatePipe } from '@ngx-translate/core';
import { FeedbackComponent } from './shop/feedback.component';
import { ShopfinderComponent } from './shop/shopfinder.component';

/** Tells visitors who aren't logged in what the home page is for. */
@Component({
  selector: 'kiv-preworld-preview',
  imports: [FeedbackComponent, LoginBoxComponent, ShopfinderComponent, TranslatePipe],
  template: `
    <kiv-login-box>
      <h2 info-title>{{ 'PREWORLD.PREVIEW.TITLE' | translate }}</h2>
      <p info-text>{{ 'PREWORLD.PREVIEW.TEXT' | translate }}</p>
    </kiv-login-box>
    <div class="sheets column">
      <kiv-shopfinder class="sheet" />
      <kiv-feedback class="sheet" />
    </div>
  `,
  styles: 'kiv-login-box { margin-bottom: var(--space-2); }',
})
export class PreworldPreviewComponent {}
