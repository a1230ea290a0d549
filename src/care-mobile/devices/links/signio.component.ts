/*
 * Offers a card whose button opens the site of the mobile signature, at the address that the URL
 * service makes.
 */
import { Component, inject } from '@angular/core';
import { ButtonCardComponent } from '@care-ui';
import { WindowRef } from '@front-end-library';
import { injectTexts } from '../../texts/texts';
import { SignioUrlService } from './signio-url.service';

/** Leads to the web site of the mobile signature. */
@Component({
  selector: 'care-signio',
  imports: [ButtonCardComponent],
  template: `
    <care-button-card
      trackingLocation="tile-signio"
      trackingCategory="devices"
      trackingLabel="configure-signio"
      [cardTitle]="t('TITLE')"
      [buttonText]="t('ACTIVATE')"
      (buttonClicked)="onActivateButtonClick()"
    >
      <p>{{ t('DESCRIPTION') }}</p>
    </care-button-card>
  `,
})
export class SignioComponent {
  private readonly signioUrlService = inject(SignioUrlService);
  private readonly windowRef = inject(WindowRef);

  protected readonly t = injectTexts('MAIN_DEVICE.SIGNIO');

  protected onActivateButtonClick(): void {
    // The address is asked for at the click, so it has the language of that moment. Without a
    // target, `open` uses a new window or tab.
    this.windowRef.nativeWindow.open(this.signioUrlService.getSignioUrl());
  }
}
