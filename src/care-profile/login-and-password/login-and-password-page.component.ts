/*
 * Lays out the login and password section: the redirect widget stands there unconditionally, the
 * related topics only once the user store reports a level above 24. Until the store has emitted,
 * the signal is undefined, which hides the topics as well.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { UserStoreService } from '@care-core';
import { IdentityLegacyRedirectWidgetComponent } from './identity-legacy-redirect-widget.component';
import { IdentityRelatedTopicsComponent } from './identity-related-topics.component';

@Component({
  selector: 'care-login-and-password-page',
  imports: [IdentityLegacyRedirectWidgetComponent, IdentityRelatedTopicsComponent],
  template: `
    <care-identity-legacy-redirect-widget />
    @if (regLevelAbove24()) {
      <care-identity-related-topics />
    }
  `,
  host: { class: 'card-grid' },
})
export class LoginAndPasswordPageComponent {
  protected readonly regLevelAbove24 = toSignal(inject(UserStoreService).selectIsRegLevelAbove24());
}
