import { Component, inject } from '@angular/core';
import { TrackingDirective, WindowRef } from '@front-end-library';
import { injectTexts } from '../texts/texts';
import { WebmailUrlFactoryService } from '../webmail-url-factory.service';

@Component({
  selector: 'care-new-account-link',
  imports: [TrackingDirective],
  template: `
    <button
      type="button"
      class="text-link"
      qoxTracking
      trackingAction="link"
      trackingLabel="new-account"
      (click)="openNewAccountUrl()"
    >
      {{ t('DESCRIPTION') }}
    </button>
  `,
})
export class NewAccountLinkComponent {
  private readonly windowRef = inject(WindowRef);
  private readonly urls = inject(WebmailUrlFactoryService);

  protected readonly t = injectTexts('MAIL.ADD_MAIL.NEW_MAIL.NEW_ACCOUNT');

  protected openNewAccountUrl(): void {
    this.windowRef.secureOpen(this.urls.getNewAccountUrl(), '_blank');
  }
}
