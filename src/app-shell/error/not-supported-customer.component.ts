import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AuthService } from '../auth/auth.service';
import { environment } from '../environment/environment';
import { HrefInterceptorService } from '../links/href-interceptor.service';
import { PicturePageComponent } from '../picture-page/picture-page.component';

/** The app serves residential customers; all others have the web portal. */
@Component({
  selector: 'kiv-not-supported-customer',
  imports: [PicturePageComponent, TranslatePipe],
  template: `
    <kiv-picture-page
      [heading]="'NOT_SUPPORTED_CUSTOMER.TITLE' | translate"
      [text]="'NOT_SUPPORTED_CUSTOMER.TEXT' | translate"
    >
      <img picture src="assets/img/sme.svg" alt="" />
      <button class="button" type="button" (click)="openInExternalBrowser()">
        {{ 'NOT_SUPPORTED_CUSTOMER.LINK' | translate }}
      </button>
      <button class="button button--link button--grey" type="button" (click)="logOut()">
        {{ 'NOT_SUPPORTED_CUSTOMER.LOG_OUT' | translate }}
      </button>
    </kiv-picture-page>
  `,
})
export class NotSupportedCustomerComponent {
  private readonly hrefInterceptorService = inject(HrefInterceptorService);
  private readonly authService = inject(AuthService);

  protected openInExternalBrowser(): void {
    this.hrefInterceptorService.requestNativeOpenExternalUrl(`${environment.careFrontend}/vavavezir`, true);
  }

  protected logOut(): void {
    this.authService.logout();
  }
}
