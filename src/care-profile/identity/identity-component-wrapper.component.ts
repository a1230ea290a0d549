import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { UserStoreService } from '@care-core';
import { IdentityLegacyRedirectWidgetComponent } from '../login-and-password/identity-legacy-redirect-widget.component';
import { IdentityRelatedTopicsComponent } from '../login-and-password/identity-related-topics.component';
import { IdentityInitializationService } from './identity-initialization.service';

/** Starts the identity module. The cards beside the module's element show whatever becomes of that. */
@Component({
  selector: 'care-identity-component-wrapper',
  imports: [IdentityLegacyRedirectWidgetComponent, IdentityRelatedTopicsComponent],
  template: `
    <ng-content />
    <care-identity-legacy-redirect-widget />
    @if (regLevelAbove24()) {
      <care-identity-related-topics />
    }
  `,
  host: { class: 'card-grid' },
})
export class IdentityComponentWrapperComponent {
  protected readonly regLevelAbove24 = toSignal(inject(UserStoreService).selectIsRegLevelAbove24());

  constructor() {
    void inject(IdentityInitializationService).initialize();
  }
}
