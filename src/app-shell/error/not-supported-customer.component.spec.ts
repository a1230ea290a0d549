import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { AuthService } from '../auth/auth.service';
import { HrefInterceptorService } from '../links/href-interceptor.service';
import { NotSupportedCustomerComponent } from './not-supported-customer.component';

it('a customer whom the app does not serve gets to the web portal, outside the app, or logs out', async () => {
  const requestNativeOpenExternalUrl = vi.fn();
  const logout = vi.fn();
  TestBed.configureTestingModule({
    providers: [
      provideTranslateService(),
      { provide: HrefInterceptorService, useValue: { requestNativeOpenExternalUrl } },
      { provide: AuthService, useValue: { logout } },
    ],
  });
  const fixture = TestBed.createComponent(NotSupportedCustomerComponent);
  await fixture.whenStable();
  (fixture.nativeElement as HTMLElement).querySelectorAll('button').forEach((button) => button.click());
  expect(requestNativeOpenExternalUrl).toHaveBeenCalledExactlyOnceWith('https://www.test.example/vavavezir', true);
  expect(logout).toHaveBeenCalledOnce();
});
