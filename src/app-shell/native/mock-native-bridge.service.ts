import { Observable, of } from 'rxjs';
import { NativeAction } from './native-action';

const loggedOutTokens = { status: 1, token: {} };
const loggedInTokens = {
  status: 0,
  token: { accessToken: 'access-token', idToken: 'id-token' },
  representsOwnerVcn: '100',
  customerSegment: 'res',
};

const defaultSettings: Partial<Record<string, string>> = {
  language: 'en',
  DEV_MENU_DATA_KEY: JSON.stringify({ isMockVcnOn: false, mockedAuthData: loggedInTokens, mockVcnValue: 100 }),
};

const buildInfo = [
  { title: 'Version', value: '0.0.1' },
  { title: 'Revision', value: 'abcd123' },
  { title: 'Build', value: '123' },
  { title: 'Time', value: '201911111620' },
];

const shopBanner = (language: string) => ({
  'card-m': 'assets/img/preworld.png',
  'card-l': 'assets/img/preworld.png',
  'card-xl': 'assets/img/preworld.png',
  link: `https://www.tarvelo.example/${language.toUpperCase()}`,
  trackingId: 'banner',
});

/** The customer number, 0 when nobody is logged in. */
const customerKey = 'selectedMockVcn';

/** Stands in for the native app in builds without one. The session storage keeps its state. */
export class MockNativeBridgeService {
  constructor() {
    if (!sessionStorage.getItem(customerKey)) sessionStorage.setItem(customerKey, '100');
  }

  call(action: NativeAction, args: unknown[] = []): Observable<string | null> {
    return of(this.answer(action, args.map(String)));
  }

  syncLiveUpdate(): void {
    // There are no newer pages.
  }

  private answer(action: NativeAction, [key, value]: string[]): string | null {
    switch (action) {
      case NativeAction.GET_PAGE_ID:
        return 'products';
      case NativeAction.OPEN_URL_INTERNAL_BROWSER:
        return 'false';
      case NativeAction.GET_AUTH_TOKENS:
        return JSON.stringify(Number(sessionStorage.getItem(customerKey)) > 0 ? loggedInTokens : loggedOutTokens);
      case NativeAction.GET_SETTING:
        return sessionStorage.getItem(key) ?? defaultSettings[key] ?? null;
      case NativeAction.SET_SETTING:
        sessionStorage.setItem(key, value);
        return null;
      case NativeAction.GET_APP_INFO:
        return JSON.stringify(buildInfo);
      case NativeAction.GET_SHOP_BANNER_DATA:
        return JSON.stringify({
          de: shopBanner('de'),
          en: shopBanner('en'),
          fr: shopBanner('fr'),
          it: shopBanner('it'),
        });
      case NativeAction.LOGIN:
        this.changeCustomer('100');
        return null;
      case NativeAction.LOGOUT:
        this.changeCustomer('0');
        return null;
      case NativeAction.RESET_BROWSER:
        window.location.reload();
        return null;
      default:
        return null;
    }
  }

  private changeCustomer(vcn: string): void {
    sessionStorage.setItem(customerKey, vcn);
    document.dispatchEvent(new Event('viewDidAppear', { bubbles: true, cancelable: true }));
  }
}
