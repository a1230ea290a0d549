import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CustomerUrlFactoryService, UserStoreService } from '@care-core';
import { LinkCardComponent } from '@care-ui';
import { map, take } from 'rxjs';
import { injectTexts } from '../texts/texts';

/** Leads to the privacy settings in the portal. */
@Component({
  selector: 'care-data-protection-widget',
  imports: [LinkCardComponent],
  template: `
    <care-link-card
      trackingLocation="tile-manage-data-usage"
      trackingCategory="my-data"
      trackingLabel="manage-data-usage"
      cardLocation="ACCORDION"
      [cardTitle]="t('TITLE')"
      [linkText]="t('BUTTON')"
      [address]="privacyUrl()"
    >
      <p>{{ t('DESCRIPTION') }}</p>
    </care-link-card>
  `,
})
export class DataProtectionWidgetComponent {
  protected readonly t = injectTexts('PROFILE.DATA_PROTECTION.DATA_USE');
  protected readonly privacyUrl = toSignal(
    inject(UserStoreService)
      .selectLegacySessionContext()
      .pipe(take(1), map(inject(CustomerUrlFactoryService).createPrivacyUrl)),
  );
}
