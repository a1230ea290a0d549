import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { AuthService, environment, NativeAction, NativeBridgeService, NativeTrackingService, TEXTS } from '@app-shell';
import { refreshed, UserStoreService } from '@care-core';
import { failure } from '@front-end-library/testing';
import { Actions, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { firstValueFrom, Observable, ReplaySubject, take } from 'rxjs';
import { AppBootStrapService } from './app-boot-strap.service';
import { appConfig } from './app.config';

const customer = { status: 0, token: { accessToken: 'a', idToken: 'i' }, representsOwnerVcn: '100' };
const loggedIn = JSON.stringify({ ...customer, customerSegment: 'res' });
const business = JSON.stringify({ ...customer, customerSegment: 'sme' });
const loggedOut = JSON.stringify({ status: 1, token: {} });
const expired = JSON.stringify({ status: 2, token: {} });

describe('start-up', () => {
  let answers: Map<NativeAction, ReplaySubject<string>>;
  let asked: [NativeAction, ...unknown[]][];
  let backEnd: HttpTestingController;
  let router: Router;

  beforeEach(() => {
    answers = new Map();
    asked = [];
    const call = (action: NativeAction, args: unknown[] = []): Observable<string> => {
      asked.push([action, ...args]);
      return getAnswer(action).pipe(take(1));
    };
    TestBed.configureTestingModule({
      providers: [
        appConfig.providers,
        provideHttpClientTesting(),
        { provide: NativeBridgeService, useValue: { call } },
        { provide: TEXTS, useValue: () => new Promise(vi.fn()) },
      ],
    });
    router = TestBed.inject(Router);
    backEnd = TestBed.inject(HttpTestingController);
  });

  function getAnswer(action: NativeAction): ReplaySubject<string> {
    const answer = answers.get(action) ?? new ReplaySubject<string>();
    answers.set(action, answer);
    return answer;
  }

  function logInAtBackEnd(): void {
    const [profile, permission] = ['/qox/dax/v1/user/profile', '/qox/dax/v1/permittedObjects/reglevel-above-24'].map(
      (path) => backEnd.expectOne(environment.careBackend + path),
    );
    const permittedObjects = [{ type: 'BSAType', id: '9100000001' }];
    profile.flush({ representsOwnerVcn: '100', sessionChannel: 'selfcare', permittedObjects });
    permission.flush({ permit: true });
  }

  it('asks side by side what doesn’t depend on each other', async () => {
    const { GET_SETTING, GET_AUTH_TOKENS, GET_PAGE_ID } = NativeAction;
    expect(asked).toEqual(expect.arrayContaining([[GET_SETTING, 'language'], [GET_AUTH_TOKENS], [GET_PAGE_ID]]));

    getAnswer(GET_AUTH_TOKENS).next(loggedIn);
    logInAtBackEnd();
    const customers = [{ vcn: '100', segment: 'RES', type: 'Person', customerDetails: [{ vcn: '100' }] }];
    backEnd.expectOne(`${environment.careBackend}/qox/rir/customers/v2`).flush({ customers });

    // The customer has come before the code that asks for the products.
    await vi.waitFor(() => backEnd.expectOne(({ url }) => url.includes('/assetsBundle')));
    backEnd.expectOne(({ url }) => url.includes('/services/voxiloes'));
  });

  it('names the customer’s language before its texts are there', async () => {
    getAnswer(NativeAction.GET_SETTING).next('fr');
    await new Promise((resolve) => setTimeout(resolve));
    getAnswer(NativeAction.GET_AUTH_TOKENS).next(loggedIn);
    logInAtBackEnd();
    expect(backEnd.expectOne(({ url }) => url.endsWith('/customers/v2')).request.headers.get('lang')).toBe('fr');
  });

  it.each([
    ['a logged-out user', loggedOut, 'help', '/help'],
    [
      'a business customer',
      business,
      'notsupportedcustomertype',
      '/notsupportedcustomertype?nav=hide&changeBackground=true',
    ],
  ])('asks nothing of the back end for %s', async (_who, tokens, pageId, url) => {
    getAnswer(NativeAction.GET_AUTH_TOKENS).next(tokens);
    getAnswer(NativeAction.GET_PAGE_ID).next(pageId);
    await vi.waitFor(() => expect(router.url).toBe(url));
    backEnd.verify();
  });

  it('offers another start when the phone gives no tokens', async () => {
    const log = vi.spyOn(console, 'error').mockReturnValueOnce();
    getAnswer(NativeAction.GET_PAGE_ID).next('help');
    getAnswer(NativeAction.GET_AUTH_TOKENS).error('failed');
    await vi.waitFor(() => expect(router.url).toBe('/error'));
    log.mockRestore();

    answers.delete(NativeAction.GET_AUTH_TOKENS);
    getAnswer(NativeAction.GET_AUTH_TOKENS).next(loggedIn);
    TestBed.inject(AppBootStrapService).start();
    logInAtBackEnd();
    await vi.waitFor(() => expect(router.url).toBe('/help'));
  });

  it('offers another try when the tokens have expired', async () => {
    getAnswer(NativeAction.GET_AUTH_TOKENS).next(expired);
    getAnswer(NativeAction.GET_PAGE_ID).next('products');
    backEnd.expectOne('/qox/dax/v1/user/profile').flush(...failure(404));
    await vi.waitFor(() => expect(router.url).toBe('/error'));
  });

  it('shows a load that failed before the phone named the first page', async () => {
    getAnswer(NativeAction.GET_AUTH_TOKENS).next(loggedIn);
    backEnd.expectOne(({ url }) => url.endsWith('/user/profile')).flush(...failure());
    getAnswer(NativeAction.GET_PAGE_ID).next('products');
    await vi.waitFor(() => expect(router.url).toBe('/error'));
  });

  it('says once that the customer is back, but not for the start and not offline', async () => {
    const isOnline = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(true);
    const returns = vi.fn();
    TestBed.inject(Actions).pipe(ofType(refreshed)).subscribe(returns);
    const tell = async (target: EventTarget, type: string, later = 0) => {
      await vi.advanceTimersByTimeAsync(later);
      target.dispatchEvent(new Event(type));
      await vi.advanceTimersByTimeAsync(1);
      return returns.mock.calls.length;
    };
    getAnswer(NativeAction.GET_AUTH_TOKENS).next(loggedIn);
    logInAtBackEnd();
    vi.useFakeTimers();
    expect(await tell(window, 'viewDidAppear')).toBe(0);

    const customers = [{ vcn: '100', segment: 'RES', type: 'Person', customerDetails: [{ vcn: '100' }] }];
    backEnd.expectOne(({ url }) => url.endsWith('/customers/v2')).flush({ customers });
    expect(await tell(window, 'viewDidAppear')).toBe(1);
    expect(await tell(document, 'resume')).toBe(1);
    expect(await tell(document, 'resume', 1000)).toBe(2);

    isOnline.mockReturnValue(false);
    expect(await tell(document, 'resume', 1000)).toBe(2);
    isOnline.mockReturnValue(true);
    expect(await tell(document, 'online')).toBe(3);
    vi.useRealTimers();
    isOnline.mockRestore();
  });

  it('offers the native tracker to the widgets of others', () => {
    expect(window.ZYB?.datalayer).toBe(TestBed.inject(NativeTrackingService));
  });

  it('leaves business customers to the native app when it has a page for them, until they log out', async () => {
    getAnswer(NativeAction.GET_AUTH_TOKENS).next(business);
    getAnswer(NativeAction.GET_PAGE_ID).next('help');
    expect(asked).toContainEqual([NativeAction.OPEN_NOT_SUPPORTED_CUSTOMER_PAGE]);
    expect(router.currentNavigation()).toBeNull();

    answers.delete(NativeAction.GET_AUTH_TOKENS);
    getAnswer(NativeAction.GET_AUTH_TOKENS).next(loggedOut);
    document.dispatchEvent(new Event('refresh'));
    await vi.waitFor(() => expect(router.url).toBe('/help'));
  });

  it('forgets the customer with the log-out', async () => {
    getAnswer(NativeAction.GET_AUTH_TOKENS).next(loggedIn);
    logInAtBackEnd();
    await firstValueFrom(TestBed.inject(UserStoreService).selectUser());

    TestBed.inject(AuthService).logout();
    expect(await firstValueFrom(TestBed.inject(Store))).toMatchObject({ user: { user: undefined } });
    expect(asked).toEqual(
      expect.arrayContaining([
        [NativeAction.DELETE_SETTING, 'vcn'],
        [NativeAction.DELETE_SETTING, 'main_number'],
        [NativeAction.DELETE_SETTING, 'proactive_hint'],
      ]),
    );
    expect(asked.at(-1)).toEqual([NativeAction.LOGOUT]);
  });
});
