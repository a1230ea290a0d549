/*
 * Tests opening addresses and filling in advice addresses, with the window replaced by a spy. Its
 * `secureOpen` records what would leave the app, while one real route, `products`, stands for what
 * stays inside.
 */
import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { LocationRef, WindowRef } from '@front-end-library';
import { EMPTY, of } from 'rxjs';
import { AdviceUrlService } from './advice-url.service';
import { HubRouterNavigationService } from './hub-router-navigation.service';
import { UrlService } from './url.service';

const site = 'https://www.test.example';
const secureOpen = vi.fn();

beforeEach(() => {
  // The spy is shared by the whole file, so without this the calls of one test would count in the
  // next.
  secureOpen.mockReset();
  TestBed.configureTestingModule({
    providers: [
      provideRouter([{ path: 'products', children: [] }]),
      { provide: WindowRef, useValue: { secureOpen } },
      { provide: LocationRef, useValue: { nativeLocation: { href: site, hostname: site } } },
    ],
  });
});

// The second address of the stream is never opened, and `EMPTY` adds no call.
it('opens the first address of a stream, and nothing for an empty one', () => {
  const urlService = TestBed.inject(UrlService);
  urlService.navigateToUrl(of('/first', '/second'));
  urlService.navigateToUrl(EMPTY);
  expect(secureOpen.mock.calls).toEqual([['/first', '_self']]);
});

// "products" matches the route, so the window stays untouched; "/de/help.html" matches none and
// opens in the same tab.
it('opens outside what no page of the app has', async () => {
  const navigation = TestBed.inject(HubRouterNavigationService);
  await navigation.navigateByUrl('products');
  expect(secureOpen).not.toHaveBeenCalled();

  await navigation.navigateByUrl('/de/help.html');
  expect(secureOpen).toHaveBeenCalledExactlyOnceWith('/de/help.html', '_self');
});

// Each placeholder is filled once: the second `{rurl}` remains as it was.
it('fills the first gaps of an advice address', () => {
  const advice = TestBed.inject(AdviceUrlService).replaceAdviceValueInUrl('{sna}/help?back={rurl}&again={rurl}');
  expect(advice).toBe('vavavezir/help?back=https%3A%2F%2Fwww.test.example&again={rurl}');
});
