/*
 * Checks that each sample browser gets exactly one yes among the three questions about its device.
 * Each row puts a bare navigator in place of the window, so the browser that runs the test has no
 * influence.
 */
import { TestBed } from '@angular/core/testing';
import { UserAgentService } from './user-agent.service';
import { WindowRef } from './window-ref';

it.each([
  ['Mozilla/5.0 (iPhone; CPU iPhone OS 18_0 like Mac OS X)', 5, 'iOS'],
  // A tablet that calls itself a desktop.
  ['Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)', 5, 'iOS'],
  ['Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)', 0, 'desktop'],
  ['Mozilla/5.0 (Linux; Android 15; Pixel 7)', 5, 'Android'],
])('%s with %i touch points is %s', (userAgent, maxTouchPoints, kind) => {
  const nativeWindow = { navigator: { userAgent, maxTouchPoints } };
  TestBed.configureTestingModule({ providers: [{ provide: WindowRef, useValue: { nativeWindow } }] });
  const service = TestBed.inject(UserAgentService);

  const answers = { iOS: service.isIosDevice(), Android: service.isAndroidDevice(), desktop: service.isDesktop() };
  // The computed key comes last and overrides its own `false`: for "Android" the expected object
  // has Android true and the other two false.
  expect(answers).toEqual({ iOS: false, Android: false, desktop: false, [kind]: true });
});
