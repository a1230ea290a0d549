import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { NativeAction } from '../native/native-action';
import { NativeBridgeService } from '../native/native-bridge.service';
import { LoginBoxComponent } from './login-box.component';

it('the login box has the native app start its log-in', async () => {
  const call = vi.fn();
  TestBed.configureTestingModule({
    providers: [provideTranslateService(), { provide: NativeBridgeService, useValue: { call } }],
  });
  const fixture = TestBed.createComponent(LoginBoxComponent);
  await fixture.whenStable();
  (fixture.nativeElement as HTMLElement).querySelector('button')?.click();
  expect(call).toHaveBeenCalledExactlyOnceWith(NativeAction.LOGIN);
});
