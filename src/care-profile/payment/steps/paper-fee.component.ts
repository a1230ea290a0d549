import { Component, inject } from '@angular/core';
import { PortalUrlFactoryService } from '@care-core';
import { injectTexts } from '../../texts/texts';

@Component({
  selector: 'care-paper-fee',
  template: `
    <p class="text-small text-quiet">
      {{ t('DESCRIPTION') }}<br />
      <a target="_blank" rel="noopener noreferrer" [href]="getButtonUrl()">{{ t('SERVICE_BUTTON').trim() }}</a>
      {{ t('EXCLUSION') }}
    </p>
  `,
})
export class PaperFeeComponent {
  protected readonly t = injectTexts('PROFILE.PAYMENT.CHANGE_METHOD.QUICK_ACTIONS.FEE_MESSAGE');
  protected readonly getButtonUrl = inject(PortalUrlFactoryService).createBasicFeeUrl;
}
