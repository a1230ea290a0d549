import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ErrorService, UserStoreService } from '@care-core';
import { provideCustomerAndBackEnd } from '@care-core/testing';
import { answer } from '@front-end-library/testing';
import { AuthService } from '../auth/auth.service';
import { NavigationService } from '../navigation/navigation.service';
import { ErrorComponent } from './error.component';
import { errorGuard } from './error.guard';

describe('error page', () => {
  const navigation = { goToPage: vi.fn(), goToNamedPage: vi.fn(), goTo: vi.fn() };
  const isLoggedIn = signal(true);
  let featureError: ReturnType<ErrorService['getError']>;

  beforeEach(() => {
    vi.clearAllMocks();
    isLoggedIn.set(true);
    featureError = undefined;
    TestBed.configureTestingModule({
      providers: [
        provideCustomerAndBackEnd(),
        { provide: ErrorService, useValue: { getError: () => featureError } },
        { provide: NavigationService, useValue: navigation },
        { provide: AuthService, useValue: { isLoggedIn, logout: vi.fn() } },
      ],
    });
  });

  function failToLoad(status: number): void {
    TestBed.inject(UserStoreService).loadUser();
    answer('/user/profile', status);
  }

  const mayOpen = () => TestBed.runInInjectionContext(() => errorGuard({} as never, {} as never));

  async function open() {
    const fixture = TestBed.createComponent(ErrorComponent);
    await fixture.whenStable();
    const page = fixture.nativeElement as HTMLElement;
    const buttons = () => [...page.querySelectorAll('button')].map((button) => button.textContent?.trim());
    return { fixture, page, buttons };
  }

  it('gives way to the home page while there is no error', () => {
    expect(mayOpen()).toBe(false);
    expect(navigation.goToPage).toHaveBeenCalledWith('preworld');
  });

  it('opens for a failed load and for the error of a feature', () => {
    featureError = { typeError: 404, title: 'Not found', message: '' };
    expect(mayOpen()).toBe(true);
    featureError = undefined;
    failToLoad(500);
    expect(mayOpen()).toBe(true);
  });

  it('offers no further try once the log-in was refused, and never shows technical details', async () => {
    failToLoad(500);
    const { fixture, page, buttons } = await open();
    expect(buttons()).toEqual(['CONNECTION_PROBLEM.TRY_AGAIN', 'CONNECTION_PROBLEM.LOGOUT']);
    expect(page.textContent).not.toMatch(/Error:|Failed/);

    for (const status of [401, 500]) {
      failToLoad(status);
      await fixture.whenStable();
      expect(buttons()).toEqual(['CONNECTION_PROBLEM.LOGOUT']);
    }
  });

  it('opens the page that the native app names and refreshes it', async () => {
    const { page } = await open();
    page.querySelector('button')?.click();
    expect(navigation.goToNamedPage).toHaveBeenCalledOnce();
  });

  it('starts the app again when not even the log-in is known', async () => {
    isLoggedIn.set(false);
    const { page } = await open();
    page.querySelector('button')?.click();
    expect(navigation.goTo).toHaveBeenCalledExactlyOnceWith('/', { replaceUrl: true });
    expect(navigation.goToNamedPage).not.toHaveBeenCalled();
  });
});
