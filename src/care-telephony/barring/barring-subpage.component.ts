import { Component, inject } from '@angular/core';
import { CareTrackingService } from '@care-core';
import { SubpageComponent } from '@care-ui';
import { injectTexts } from '../texts/texts';
import { subpageVoipItem } from '../voip-item';
import { BarringRelatedTopicsComponent } from './barring-related-topics.component';
import { CallBarringCardComponent } from './call-barring-card.component';
import { CommercialBlockingCardComponent } from './commercial-blocking-card.component';
import { OutgoingNumberComponent } from './outgoing-number.component';
import { RevirevidiCardComponent } from './revirevidi-card.component';

/** Which calls reach a number, and what called parties see. */
@Component({
  selector: 'care-barring-subpage',
  imports: [
    BarringRelatedTopicsComponent,
    CallBarringCardComponent,
    CommercialBlockingCardComponent,
    OutgoingNumberComponent,
    RevirevidiCardComponent,
    SubpageComponent,
  ],
  template: `
    <care-subpage [item]="item()">
      @if (item(); as item) {
        <h2>{{ t('SUBHEADINGS.INCOMING_CALLS') }}</h2>
        <div class="card-grid">
          <care-revirevidi-card [item]="item" />
          <care-commercial-blocking-card />
          <care-barring-related-topics [item]="item" />
        </div>
        <h2>{{ t('SUBHEADINGS.OUTGOING_CALLS') }}</h2>
        <div class="card-grid">
          <care-call-barring-card [item]="item" />
          <care-outgoing-number [item]="item" />
        </div>
      }
    </care-subpage>
  `,
})
export class BarringSubpageComponent {
  protected readonly t = injectTexts('TELEPHONY_HUB.SUBPAGES.CALL_BARRING_SUBPAGE');
  protected readonly item = subpageVoipItem('TELEPHONY_HUB.SUBPAGES.CALL_BARRING_SUBPAGE.TITLE');

  constructor() {
    inject(CareTrackingService).trackPage('dashboard', 'telephony/call-barring');
  }
}
