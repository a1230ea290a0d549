/*
 * Prepares TestBed for tests of the hub and its tiles: providers first, then a logged-in customer
 * with one bundle. It has to run before the first injection, since TestBed takes no providers
 * after that.
 */
import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import {
  HubNavigationService,
  PresentationStyle,
  provideWirelineBundleConfiguratorStore,
  ResponsiveService,
} from '@care-core';
import { SessionChannel, WindowRef } from '@front-end-library';
import { of } from 'rxjs';
import { createBundle, logInWith, provideInternetSurroundings } from '../testing';

/** Logs the customer in. Gives the addresses that are opened from then on. */
export function setUpHub({
  style = PresentationStyle.DESKTOP,
  bundle = createBundle(),
  channel = SessionChannel.SELFCARE,
} = {}): string[] {
  const opened: string[] = [];
  // Navigation within the app and new windows write into the same list, in the order of the calls.
  // The list is returned while still empty and fills as the test goes on.
  const open = (address: string) => opened.push(address);
  TestBed.configureTestingModule({
    providers: [
      provideInternetSurroundings({ COMMON: { BACK: 'Back' } }),
      provideWirelineBundleConfiguratorStore(),
      provideRouter([]),
      { provide: ResponsiveService, useValue: { onPresentationStyleChange: () => of(style) } },
      { provide: HubNavigationService, useValue: { navigateByUrl: open } },
      { provide: WindowRef, useValue: { nativeWindow: window, secureOpen: open } },
    ],
  });
  logInWith([bundle], channel);
  return opened;
}
