/*
 * Tests the interceptor, `AuthService` and the guards together, with a mock in place of the native
 * bridge. What `call` returns decides who is logged in: its JSON answer passes through
 * `getAuthTokens`, which sets the state that the guards meet. Requests end in Angular's HTTP
 * testing back end, and routes without content stand in for the pages.
 */
import { HttpClient, provideHttpClient, withInterceptors } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import { NEVER, of, Subject } from 'rxjs';
import { environment } from '../environment/environment';
import { AppErrorService } from '../error/app-error.service';
import { NativeAction } from '../native/native-action';
import { NativeBridgeService } from '../native/native-bridge.service';
import { authInterceptor } from './auth.interceptor';
import { AuthService } from './auth.service';
import { loggedInGuard, loggedOutGuard } from './guards';

const loggedIn = JSON.stringify({ status: 0, token: { accessToken: 'a', idToken: 'i' } });
const loggedOut = JSON.stringify({ status: 1, token: {} });
/**
 * Holds no tokens, yet still counts as logged in for the guards: with it `/products` opens.
 */
const expired = JSON.stringify({ status: 2, token: {} });

describe('authentication', () => {
  const call = vi.fn();
  let authService: AuthService;

  beforeEach(() => {
    // Drops the answer of the test before. `NEVER` leaves each question open, so nobody is logged
    // in until a test gives an answer.
    call.mockReset().mockReturnValue(NEVER);
    // The router takes the first route that matches, so `**` has to stay last. `help` has no guard
    // and can be opened in either state.
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(withInterceptors([authInterceptor])),
        provideHttpClientTesting(),
        provideRouter([
          { path: 'products/preview', canActivate: [loggedOutGuard], children: [] },
          { path: 'preworld/preview', canActivate: [loggedOutGuard], children: [] },
          { path: 'help', children: [] },
          { path: '**', canActivate: [loggedInGuard], children: [] },
        ]),
        { provide: AppErrorService, useValue: { catchError: () => NEVER } },
        { provide: NativeBridgeService, useValue: { call } },
      ],
    });
    authService = TestBed.inject(AuthService);
  });

  const logIn = (answer: string) => {
    call.mockReturnValue(of(answer));
    // Without a subscription the answer would not be read. `of` answers at once, so the login
    // state is set when `logIn` returns.
    authService.getAuthTokens().subscribe();
  };

  it('sends what the back end is asked there, with the tokens', () => {
    call.mockReturnValue(of(loggedIn));
    TestBed.inject(HttpClient).get('/qox/rir/customers').subscribe();

    // `expectOne` fails unless exactly one request went to this address, which proves that the
    // back end's address was put in front.
    const { request } = TestBed.inject(HttpTestingController).expectOne(`${environment.careBackend}/qox/rir/customers`);
    expect(request.headers.get('Authorization')).toBe('Bearer a');
    expect(request.headers.get('id_token')).toBe('i');
  });

  // The number says how often the native app is asked for tokens. Only the first address is meant
  // for the back end; the others pass the interceptor before it asks.
  it.each([
    ['/qox/rir/customers', 1],
    ['./assets/i18n/de', 0],
    ['/assets/tos/tos_en', 0],
    ['/vavavezir/x', 0],
    ['https://other.example/qox', 0],
  ])('lets %s go out bare when nobody is logged in', (url, tokenCalls) => {
    call.mockReturnValue(of(loggedOut));
    TestBed.inject(HttpClient).get(url).subscribe();

    const { request } = TestBed.inject(HttpTestingController).expectOne(url);
    // Neither `Authorization` nor `id_token` may be there, not even empty.
    expect(request.headers.keys()).toEqual([]);
    expect(call).toHaveBeenCalledTimes(tokenCalls);
  });

  it('stays logged out when an older answer arrives after the log-out', () => {
    const lateAnswer = new Subject<string>();
    // A subject lets the test answer after the log-out, while the question is still open.
    call.mockReturnValue(lateAnswer);
    authService.getAuthTokens().subscribe();
    authService.logout();
    // By now `takeUntil` has ended the subscription, so these valid tokens change nothing.
    lateAnswer.next(loggedIn);

    expect(authService.isLoggedIn()).toBe(false);
    expect(call).toHaveBeenLastCalledWith(NativeAction.LOGOUT);
  });

  // Query, fragment and deeper paths must not disturb the choice of the preview page:
  // `/myprofile#addresses` leads to the one of `preworld`, `/dashboard/telephony/barring/V1` to
  // the one of `products`.
  it.each([
    ['/products', loggedIn, '/products'],
    ['/products', expired, '/products'],
    ['/products/preview', loggedIn, '/preworld'],
    ['/products?useCase=x', loggedOut, '/products/preview'],
    ['/preworld/bills?a=b/c', loggedOut, '/preworld/preview'],
    ['/dashboard/telephony/barring/V1', loggedOut, '/products/preview'],
    ['/myprofile#addresses', loggedOut, '/preworld/preview'],
    ['/app-settings/main-number', loggedOut, '/help'],
  ])('leads from %s with tokens %s to %s', async (url, tokens, expected) => {
    const router = TestBed.inject(Router);
    // Gives every case the same starting page, opened before anybody is logged in.
    await router.navigateByUrl('/help');
    // Must come before the second navigation, whose guards are to meet this state.
    logIn(tokens);
    await router.navigateByUrl(url);
    // The address after all redirects, not the one asked for.
    expect(router.url).toBe(expected);
  });
});
