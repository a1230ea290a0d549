import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { NativeAction } from '../native/native-action';
import { NativeBridgeService } from '../native/native-bridge.service';

/** Asks a logged-out customer to log in. The slots `info-title` and `info-text` tell what would be here. */
@Component({
  selector: 'kiv-login-box',
  imports: [TranslatePipe],
  template: `
    <div class="statement">
      <span class="statement__icon"><i class="icon icon-lock" aria-hidden="true"></i></span>
      <p>{{ 'LOGIN_PROMPT.TEXT' | translate }}</p>
      <button class="button" type="button" (click)="login()">{{ 'LOGIN_PROMPT.BUTTON' | translate }}</button>
    </div>
    <div class="info">
      <ng-content select="[info-title]" />
      <ng-content select="[info-text]" />
    </div>
  `,
  styleUrl: './login-box.component.scss',
})
export class LoginBoxComponent {
  private readonly nativeBridge = inject(NativeBridgeService);

  protected login(): void {
    this.nativeBridge.call(NativeAction.LOGIN);
  }
}
