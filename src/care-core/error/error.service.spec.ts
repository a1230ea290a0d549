import { HttpErrorResponse } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import { provideEffects } from '@ngrx/effects';
import { provideStore, Store } from '@ngrx/store';
import { loggedOut } from '../store/log-out';
import { now } from '../testing';
import { loadUser } from '../user/user.store';
import { ErrorStoreService } from './error-store.service';
import { ErrorService } from './error.service';
import { provideErrorStore } from './error.store';

describe('ErrorService', () => {
  it.each([loadUser({}), loggedOut()])(
    'takes the customer to the error page and keeps the error until $type',
    (action) => {
      TestBed.configureTestingModule({
        providers: [provideStore(), provideEffects(), provideErrorStore(), provideRouter([])],
      });
      const navigate = vi.spyOn(TestBed.inject(Router), 'navigate').mockResolvedValue(true);
      const errorService = TestBed.inject(ErrorService);

      errorService.setWarning();
      errorService.setError(new HttpErrorResponse({ status: 404 }));
      expect(navigate).toHaveBeenCalledWith(['error'], { replaceUrl: true });
      expect(errorService.getError()?.typeError).toBe(404);
      expect(now(TestBed.inject(ErrorStoreService).hasComponentError())).toBe(false);

      TestBed.inject(Store).dispatch(action);
      expect(errorService.getError()).toBeUndefined();
    },
  );
});
