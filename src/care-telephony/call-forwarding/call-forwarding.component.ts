/*
 * Lays out the forwarding cards of one number and decides for two of the types which card fits.
 * For these the portal is asked whether a schedule exists: without one the card that can be
 * configured appears, with one a fallback that leads to the portal. The answer for each type is a
 * signal that the template reads, and it is tracked when it arrives. The card for UNAVAILABLE is
 * shown without this question.
 */
import { Component, inject } from '@angular/core';
import { CareTrackingService, injectLateLink, sideAnswer } from '@care-core';
import { SubpageComponent } from '@care-ui';
import { VoxiloAdditionalSettingsComponent } from '@care-voice-mailbox';
import { TrackingEvent, TrackingService } from '@front-end-library';
import { EMPTY, tap } from 'rxjs';
import { CallForwardingType } from '../telephony.model';
import { subpageVoipItem, VoipItem } from '../voip-item';
import { CallForwardingConfigCardComponent } from './call-forwarding-config-card.component';
import { CallForwardingUrlService } from './call-forwarding-url.service';
import { ConfigurationCardAdvancedSettingsComponent } from './configuration-card-advanced-settings.component';
import { ConfigurationCardFallbackComponent } from './configuration-card-fallback.component';
import { SchedulerService } from './scheduler.service';

/** Where the calls go that a number doesn't take. A forwarding with a schedule is left to the portal. */
@Component({
  selector: 'care-call-forwarding',
  imports: [
    CallForwardingConfigCardComponent,
    ConfigurationCardAdvancedSettingsComponent,
    ConfigurationCardFallbackComponent,
    SubpageComponent,
    VoxiloAdditionalSettingsComponent,
  ],
  template: `
    <care-subpage [item]="item()">
      @if (item(); as item) {
        <div class="card-grid">
          @for (type of schedulableTypes; track type) {
            @let isScheduled = isSchedulingEnabled[type]();
            @if (isScheduled === false) {
              <care-call-forwarding-config-card [item]="item" [type]="type" />
            } @else {
              <care-configuration-card-fallback
                [type]="type"
                [loading]="isScheduled === undefined"
                (buttonClick)="redirectToCallForwardConfig(item)"
              />
            }
          }
          <care-call-forwarding-config-card [item]="item" type="UNAVAILABLE" />
          <care-configuration-card-advanced-settings [item]="item" />
          <care-voxilo-additional-settings
            trackingCategory="telephony-callforwarding"
            [phoneNumber]="item.phoneNumber"
          />
        </div>
      }
    </care-subpage>
  `,
})
export class CallForwardingComponent {
  private readonly schedulerService = inject(SchedulerService);
  private readonly callForwardingUrlService = inject(CallForwardingUrlService);
  private readonly trackingService = inject(TrackingService);
  private readonly open = injectLateLink();

  /**
   * May be undefined, and the template then shows no cards at all.
   */
  protected readonly item = subpageVoipItem('TELEPHONY_HUB.SUBPAGES.CALL_FORWARDING.PAGE_TITLE');
  /**
   * Sets the order of the cards. A type added here also needs an entry in the record below,
   * because the template calls the signal it finds there under that type.
   */
  protected readonly schedulableTypes = [CallForwardingType.NoAnswer, CallForwardingType.Busy] as const;
  /** Undefined until the portal has answered. */
  protected readonly isSchedulingEnabled = {
    [CallForwardingType.Busy]: this.checkSchedule(CallForwardingType.Busy),
    [CallForwardingType.NoAnswer]: this.checkSchedule(CallForwardingType.NoAnswer),
  };

  constructor() {
    inject(CareTrackingService).trackPage('dashboard', 'telephony/call-forwarding');
  }

  /**
   * The button sits on the fallback card, so this leads to the scheduler page for both types.
   */
  protected redirectToCallForwardConfig(item: VoipItem): void {
    this.open(this.callForwardingUrlService.createSchedulerUrl(item));
  }

  /**
   * Turns the question about a schedule into a signal that depends on the phone number. Undefined,
   * false and true are three different answers: a loading fallback, the configurable card, and the
   * fallback with its button.
   */
  private checkSchedule(type: CallForwardingType) {
    return sideAnswer(
      () => this.item()?.phoneNumber,
      (phoneNumber) =>
        phoneNumber
          ? this.schedulerService
              .hasSchedule(phoneNumber, type)
              .pipe(tap((isScheduled) => this.trackCard(type, isScheduled)))
          : EMPTY,
    );
  }

  /**
   * Called when the answer arrives, since the kind of card isn't known earlier. A scheduled
   * NO_ANSWER is tracked as tile-NO_ANSWER-call-forwarding-fallback, an unscheduled one without
   * the ending.
   */
  private trackCard(type: CallForwardingType, isScheduled: boolean): void {
    const location = `tile-${type}-call-forwarding${isScheduled ? '-fallback' : ''}`;
    this.trackingService.trackEvent(
      new TrackingEvent('view', location, 'telephony-call-forwarding', `show-${type}-call-forwarding`),
    );
  }
}
