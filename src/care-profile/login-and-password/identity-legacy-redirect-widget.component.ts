import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { LoginUrlFactoryService, UrlService, UserStoreService } from '@care-core';
import { CARD_KIT } from '@care-ui';
import { map, take } from 'rxjs';
import { injectTexts } from '../texts/texts';

/** Leads to the settings of the log-in, which the identity portal keeps. */
@Component({
  selector: 'care-identity-legacy-redirect-widget',
  imports: [CARD_KIT],
  template: `
    <qox-card>
      <qox-card-title card-title [title]="t('TITLE')" cardLocation="ACCORDION" />
      <p card-content>{{ t('DESCRIPTION') }}</p>
      <qox-card-button button-section isLink [buttonText]="t('BUTTON')" (onButtonClick)="redirect()" />
    </qox-card>
  `,
})
export class IdentityLegacyRedirectWidgetComponent {
  private readonly urlService = inject(UrlService);
  private readonly legacyRedirectUrl = toSignal(
    inject(UserStoreService)
      .selectLegacySessionContext()
      .pipe(take(1), map(inject(LoginUrlFactoryService).createLoginUrl)),
  );

  protected readonly t = injectTexts('LEGACY_REDIRECT.WIDGET');

  protected redirect(): void {
    const url = this.legacyRedirectUrl();
    if (url) this.urlService.navigateToUrl(url);
  }
}
