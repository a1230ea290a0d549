/*
 * Frames the list of recent calls as a subpage and reports the page view.
 */
import { Component, inject } from '@angular/core';
import { CareTrackingService } from '@care-core';
import { SubpageComponent } from '@care-ui';
import { subpageVoipItem } from '../voip-item';
import { RecentCallsComponent } from './recent-calls.component';

@Component({
  selector: 'care-call-history',
  imports: [RecentCallsComponent, SubpageComponent],
  template: `
    <care-subpage [item]="item()">
      @if (item(); as item) {
        <care-recent-calls [item]="item" />
      }
    </care-subpage>
  `,
})
export class CallHistoryComponent {
  /**
   * May be empty at first; the template then leaves out the list, whose `item` input is required.
   */
  protected readonly item = subpageVoipItem('TELEPHONY_HUB.SUBPAGES.CALL_HISTORY.PAGE_TITLE');

  constructor() {
    inject(CareTrackingService).trackPage('dashboard', 'telephony/call-history');
  }
}
