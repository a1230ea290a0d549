import { HttpClient, HttpErrorResponse, provideHttpClient, withInterceptors } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { CustomerSegment, SessionChannel } from '@front-end-library';
import { provideEffects } from '@ngrx/effects';
import { provideStore, Store } from '@ngrx/store';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { CustomerProfileModel } from '../customer/customer.model';
import { customerFeature, customerLoaded } from '../customer/customer.store';
import { loggedOut } from '../store/log-out';
import { userFeature, userLoaded } from '../user/user.store';
import { headerInterceptor } from './header-interceptor';

describe('headerInterceptor', () => {
  let store: Store;
  let client: HttpClient;
  let http: HttpTestingController;

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [
        provideStore({
          [userFeature.name]: userFeature.reducer,
          [customerFeature.name]: customerFeature.reducer,
        }),
        provideEffects(),
        provideTranslateService(),
        provideHttpClient(withInterceptors([headerInterceptor])),
        provideHttpClientTesting(),
      ],
    });
    store = TestBed.inject(Store);
    client = TestBed.inject(HttpClient);
    http = TestBed.inject(HttpTestingController);
  });

  afterEach(() => vi.useRealTimers());

  const userComes = () =>
    store.dispatch(userLoaded({ user: { sessionChannel: SessionChannel.SELFCARE, isRegLevelAbove24: true } }));
  const customerComes = () =>
    store.dispatch(
      customerLoaded({ customerScenario: new CustomerProfileModel('', CustomerSegment.RES, 'Person', []) }),
    );

  it('names the request, the run of the app and the language, and keeps headers of the caller', () => {
    TestBed.inject(TranslateService).use('fr');
    client.get('/user/profile').subscribe();
    client.get('/assets/tos/tos_de', { headers: { lang: 'de' } }).subscribe();

    const first = http.expectOne('/user/profile').request.headers;
    const second = http.expectOne('/assets/tos/tos_de').request.headers;
    expect(first.get('ZYB-Request-ID')).toMatch(
      /^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/,
    );
    expect(first.get('ZYB-Request-ID')).not.toBe(second.get('ZYB-Request-ID'));
    expect(first.get('ZYB-BusinessTx-ID')).toBe(second.get('ZYB-BusinessTx-ID'));
    expect([first.get('lang'), second.get('lang')]).toEqual(['fr', 'de']);
  });

  it('sends a request when it is known who asks', () => {
    client.get('/qox/rir/customers/v2').subscribe();
    client.get('/qox/products').subscribe();
    http.verify();

    userComes();
    const customers = http.expectOne('/qox/rir/customers/v2').request.headers;
    expect([customers.get('channel'), customers.get('X-QOX-CUST-TYPE')]).toEqual(['selfcare', null]);
    http.verify();

    customerComes();
    const products = http.expectOne('/qox/products').request.headers;
    expect([products.get('X-QOX-CUST-TYPE'), products.get('X-QOX-CUST-SEG')]).toEqual(['Person', 'RES']);
  });

  it.each([
    ['at the log-out', () => store.dispatch(loggedOut())],
    ['when nobody logs in', () => vi.advanceTimersByTime(30_001)],
  ])('fails a waiting request %s', (_when, giveUp) => {
    vi.useFakeTimers();
    const fail = vi.fn<(error: HttpErrorResponse) => void>();
    client.get('/qox/products').subscribe({ error: fail });
    giveUp();
    expect(fail).toHaveBeenCalledOnce();

    userComes();
    customerComes();
    http.verify();
  });
});
