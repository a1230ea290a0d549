import { Component } from '@angular/core';
import { LoginBoxComponent } from '@app-shell';
import { TranslatePipe } from '@ngx-translate/core';

/** Tells visitors who aren't logged in what the products page is for. */
@Component({
  selector: 'kiv-products-preview',
  imports: [LoginBoxComponent, TranslatePipe],
  template: `
    <kiv-login-box>
      <h2 info-title>{{ 'DASHBOARD.PREVIEW.TITLE' | translate }}</h2>
      <p info-text>{{ 'DASHBOARD.PREVIEW.TEXT' | translate }}</p>
    </kiv-login-box>
  `,
})
export class ProductsPreviewComponent {}
