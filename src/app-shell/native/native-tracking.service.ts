/*
 * Turns page views and events into a short text plus JSON details and sends both over the bridge
 * without waiting for an answer. The two methods share the name of the last page: `page` stores it
 * and `trackEvent` adds it to each event.
 */
import { inject, Injectable } from '@angular/core';
import { TrackingEvent, TrackingService } from '@front-end-library';
import { NativeAction } from './native-action';
import { NativeBridgeService } from './native-bridge.service';
import { PlatformService } from './platform.service';

interface TrackedPage {
  readonly path: string;
  readonly cfu: string;
  readonly module?: string;
}

/** Hands what the customer does and sees to the native app's analytics. */
@Injectable({ providedIn: 'root' })
export class NativeTrackingService extends TrackingService {
  private readonly nativeBridge = inject(NativeBridgeService);
  private readonly platform = inject(PlatformService);
  /**
   * Undefined until the first call of `page`; events before that go out without `pagename`.
   */
  private lastPageName?: string;

  override trackEvent({ action, location, category, label }: TrackingEvent): void {
    // `join` writes null and undefined as empty text, so the other parts keep their places.
    const path = [location, action, category, label].join(';');
    const event = {
      event_label: label,
      event_location: location,
      event_action: action,
      event_category: category,
      action,
      platform: this.platform.currentPlatform,
      appname: 'mytarveloapp',
      timestamp: Date.now(),
      resolution: `${window.innerWidth}*${window.innerHeight}`,
      path,
      pagename: this.lastPageName,
    };
    this.nativeBridge.call(NativeAction.TRACK_EVENT, [path, JSON.stringify(event, leaveOutAbsent)]);
  }

  page({ page }: { page: TrackedPage }): void {
    this.lastPageName = page.path;
    this.nativeBridge.call(NativeAction.TRACK_PAGE, [page.path, JSON.stringify({ pagename: page.path, ...page })]);
  }
}

/**
 * `JSON.stringify` drops a field whose replacer returns undefined, but would write null. Zero,
 * false and empty text stay.
 */
const leaveOutAbsent = (_field: string, value: unknown) => value ?? undefined;
