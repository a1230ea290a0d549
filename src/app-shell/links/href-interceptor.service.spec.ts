import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { of } from 'rxjs';
import { environment } from '../environment/environment';
import { NativeAction } from '../native/native-action';
import { NativeBridgeService } from '../native/native-bridge.service';
import { HrefInterceptorService } from './href-interceptor.service';

const { OPEN_URL_INTERNAL_BROWSER: inside, OPEN_URL_EXTERNAL_BROWSER: outside, START_STEP_UP: stepUp } = NativeAction;
const webSite = environment.careFrontend;

describe('HrefInterceptorService', () => {
  const call = vi.fn();
  const navigateByUrl = vi.fn();
  let service: HrefInterceptorService;

  beforeEach(() => {
    call.mockReset().mockReturnValue(of('true'));
    navigateByUrl.mockReset().mockResolvedValue(true);
    TestBed.configureTestingModule({
      providers: [
        { provide: NativeBridgeService, useValue: { call } },
        { provide: Router, useValue: { navigateByUrl } },
      ],
    });
    service = TestBed.inject(HrefInterceptorService);
  });

  it.each([
    ['https://portal.example/x?a=b', false, inside, 'https://portal.example/x?a=b'],
    ['https://portal.example/x', true, outside, 'https://portal.example/x'],
    ['http://portal.example', false, outside, 'http://portal.example'],
    ['www.portal.example', false, outside, 'www.portal.example'],
    ['/qox/abc', false, inside, `${webSite}/qox/abc`],
    ['.evil.example/x', false, inside, `${webSite}/.evil.example/x`],
    ['@evil.example', false, inside, `${webSite}/@evil.example`],
    ['tel:0800800800', false, outside, 'tel:0800800800'],
    ['mailto:x@y.example', false, outside, 'mailto:x@y.example'],
    ['https://portal.example/x?RAL=3&lang=de', false, stepUp, 3],
    ['https://portal.example/x?REFERRAL=abc', false, inside, 'https://portal.example/x?REFERRAL=abc'],
  ])('opens %s (external: %s)', (url, external, action, argument) => {
    service.requestNativeOpenExternalUrl(url, external);
    expect(call).toHaveBeenCalledExactlyOnceWith(action, [argument]);
  });

  it.each(['javascript:alert(1)', 'blob:https://app.example/1', 'intent://x'])('does not open %s', (url) => {
    service.requestNativeOpenExternalUrl(url);
    expect(call).not.toHaveBeenCalled();
  });

  it('opens an address once for a double tap', () => {
    const clock = vi.spyOn(performance, 'now');
    const openAt = (time: number, url: string) => {
      clock.mockReturnValue(time);
      service.requestNativeOpenExternalUrl(url);
      return call.mock.calls.length;
    };
    expect([openAt(0, '/a?page=1'), openAt(300, '/a?page=1'), openAt(900, '/a?page=1')]).toEqual([1, 1, 2]);
    expect([openAt(901, '/a?page=2'), openAt(902, '/b?pesId=1-a'), openAt(903, '/b?pesId=2-b')]).toEqual([3, 4, 4]);
    clock.mockRestore();
  });

  it('tells the console no query when nothing opened', () => {
    const warn = vi.spyOn(console, 'warn').mockReturnValue();
    call.mockReturnValue(of('false'));
    service.requestNativeOpenExternalUrl('/x?exchangeId=secret#secret');
    expect(warn).toHaveBeenCalledExactlyOnceWith(`[Native] Open ${webSite}/x in the openUrl. Original url: /x`);
    warn.mockRestore();
  });

  it.each([
    ['/vavavezir/x', 0, 1],
    ['products', 1, 0],
    ['/dashboard/mail/help', 1, 0],
    ['unknown', 1, 1],
  ])('goes to %s', async (url, pages, openings) => {
    if (url === 'unknown') navigateByUrl.mockRejectedValue(new Error('No page'));
    await expect(service.navigateByUrl(url)).resolves.toBe(true);
    expect([navigateByUrl, call].map(({ mock }) => mock.calls.length)).toEqual([pages, openings]);
  });

  describe('on a tap', () => {
    const open = window.open;

    afterEach(() => {
      window.open = open;
      document.body.replaceChildren();
    });

    const tap = (href: string, handled = false) => {
      service.init();
      document.body.innerHTML = `<a href="${href}"><i></i></a>`;
      if (handled) document.body.firstElementChild?.addEventListener('click', (event) => event.preventDefault());
      let isIntercepted = false;
      const readEvent = (event: Event) => {
        isIntercepted = event.defaultPrevented;
        event.preventDefault();
      };
      window.addEventListener('click', readEvent, { once: true });
      document.querySelector('i')?.click();
      return isIntercepted;
    };

    it.each([
      ['https://portal.example/x', 'https://portal.example/x'],
      [`${location.origin}.evil.example/www/x`, `${location.origin}.evil.example/www/x`],
      ['/vavavezir/abc', `${webSite}/vavavezir/abc`],
    ])('on a link to %s opens it natively', (href, target) => {
      expect(tap(href)).toBe(true);
      expect(call.mock.calls[0][1]).toEqual([target]);
    });

    it('on a link to a page of this app goes there', () => {
      expect(tap('/www/dashboard/mobile/current-usage?x=1')).toBe(true);
      expect(navigateByUrl).toHaveBeenCalledExactlyOnceWith('/dashboard/mobile/current-usage?x=1');
    });

    it.each(['javascript:void(0)', '/www/index.html', 'blob:x'])('leaves a link to %s alone', (href) => {
      expect(tap(href)).toBe(false);
      expect(call).not.toHaveBeenCalled();
    });

    it('leaves a link alone that somebody has followed already', () => {
      tap('/www/dashboard/mail/help', true);
      expect(navigateByUrl).not.toHaveBeenCalled();
    });
  });
});
