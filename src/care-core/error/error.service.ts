import { inject, Injectable } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { Actions, ofType } from '@ngrx/effects';
import { LoadError } from '../store/load-error';
import { loggedOut } from '../store/log-out';
import { loadUser } from '../user/user.store';
import { ErrorStoreService } from './error-store.service';

interface ErrorModel {
  /** Status of the back end's answer. */
  typeError: number;
  title: string;
  message: string;
}

/** Keeps the error that leads the customer to the error page. */
@Injectable({ providedIn: 'root' })
export class ErrorService {
  private readonly errorStoreService = inject(ErrorStoreService);
  private readonly router = inject(Router);
  private systemError?: ErrorModel;

  constructor() {
    // Leaving the error page loads the user again, and everything else with it.
    inject(Actions)
      .pipe(ofType(loadUser, loggedOut), takeUntilDestroyed())
      .subscribe(() => (this.systemError = undefined));
  }

  getError(): ErrorModel | undefined {
    return this.systemError;
  }

  setError(response: LoadError): void {
    this.systemError = { typeError: response.status ?? 500, title: response.name, message: response.message };
    this.goToErrorPage();
  }

  setErrorText(text: string): void {
    this.systemError = { typeError: 500, title: text, message: '' };
    this.goToErrorPage();
  }

  setWarning(): void {
    this.errorStoreService.dispatchComponentError();
  }

  /** Has no caller. */
  resetWarning(): void {
    this.errorStoreService.resetComponentError();
  }

  goToErrorPage(): void {
    this.errorStoreService.resetComponentError();
    void this.router.navigate(['error'], { replaceUrl: true });
  }
}
