import { Component, inject } from '@angular/core';
import { AriaCardLocation, CARD_KIT, injectTracker, WindowRef } from '@front-end-library';
import { injectTexts } from '../../texts/texts';
import { SignioUrlService } from './signio-url.service';

/** Leads to the web site of the mobile signature. */
@Component({
  selector: 'care-signio',
  imports: [CARD_KIT],
  template: `
    <qox-card [qoxTracker]="tracker">
      <qox-card-title card-title [title]="t('TITLE')" [cardLocation]="AriaCardLocation.SUBPAGE" />
      <p card-content>{{ t('DESCRIPTION') }}</p>
      <qox-card-button
        button-section
        qoxTracking
        trackingAction="button"
        trackingLabel="configure-signio"
        [buttonText]="t('ACTIVATE')"
        (onButtonClick)="onActivateButtonClick()"
      />
    </qox-card>
  `,
})
export class SignioComponent {
  private readonly signioUrlService = inject(SignioUrlService);
  private readonly windowRef = inject(WindowRef);

  protected readonly AriaCardLocation = AriaCardLocation;
  protected readonly t = injectTexts('MAIN_DEVICE.SIGNIO');
  protected readonly tracker = injectTracker('tile-signio', 'devices');

  protected onActivateButtonClick(): void {
    this.windowRef.nativeWindow.open(this.signioUrlService.getSignioUrl());
  }
}
