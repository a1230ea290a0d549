/*
 * Feeds one page and one event to the tracker and reads what reaches the stubbed bridge. The page
 * has to come first, because the event takes its `pagename` from it.
 */
import { TestBed } from '@angular/core/testing';
import { TrackingEvent } from '@front-end-library';
import { NativeAction } from './native-action';
import { NativeBridgeService } from './native-bridge.service';
import { NativeTrackingService } from './native-tracking.service';

describe('NativeTrackingService', () => {
  it('tells the analytics what happened on which page', () => {
    const call = vi.fn();
    TestBed.configureTestingModule({ providers: [{ provide: NativeBridgeService, useValue: { call } }] });
    const tracking = TestBed.inject(NativeTrackingService);

    tracking.page({ page: { path: 'home', cfu: 'res', module: 'start' } });
    tracking.trackEvent(new TrackingEvent('button', 'tile-product-step-up', null, 'login'));

    expect(call).toHaveBeenNthCalledWith(1, NativeAction.TRACK_PAGE, [
      'home',
      '{"pagename":"home","path":"home","cfu":"res","module":"start"}',
    ]);
    // The event holds a timestamp and the window size, so it is parsed and compared in part.
    const [action, [path, event]] = call.mock.calls[1];
    // The category is null and leaves an empty place between two semicolons.
    expect([action, path]).toEqual([NativeAction.TRACK_EVENT, 'tile-product-step-up;button;;login']);
    expect(JSON.parse(event)).toMatchObject({ event_action: 'button', platform: 'IOS', pagename: 'home', path });
    // A partial match wouldn't notice a surplus field, so its absence is checked in the text.
    expect(event).not.toContain('event_category');
  });
});
