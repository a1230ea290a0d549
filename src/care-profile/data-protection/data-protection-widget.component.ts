import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CustomerUrlFactoryService, UserStoreService } from '@care-core';
import { AriaCardLocation, CARD_KIT, injectTracker } from '@front-end-library';
import { map, take } from 'rxjs';
import { injectTexts } from '../texts/texts';

/** Leads to the privacy settings in the portal. */
@Component({
  selector: 'care-data-protection-widget',
  imports: [CARD_KIT],
  template: `
    <qox-card [qoxTracker]="tracker">
      <qox-card-title card-title [title]="t('TITLE')" [cardLocation]="AriaCardLocation.ACCORDION" />
      <p card-content>{{ t('DESCRIPTION') }}</p>
      <a
        button-section
        class="button"
        qoxTracking
        trackingAction="button"
        trackingLabel="manage-data-usage"
        [attr.href]="privacyUrl()"
      >
        {{ t('BUTTON') }}
      </a>
    </qox-card>
  `,
})
export class DataProtectionWidgetComponent {
  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly t = injectTexts('PROFILE.DATA_PROTECTION.DATA_USE');
  protected readonly tracker = injectTracker('tile-manage-data-usage', 'my-data');
  protected readonly privacyUrl = toSignal(
    inject(UserStoreService)
      .selectLegacySessionContext()
      .pipe(take(1), map(inject(CustomerUrlFactoryService).createPrivacyUrl)),
  );
}
