import { inject, Injectable } from '@angular/core';
import { CustomerStoreService, ErrorService, LoadError, UserStoreService } from '@care-core';
import { merge, Observable } from 'rxjs';

/** Knows what leads to the error page. */
@Injectable({ providedIn: 'root' })
export class AppErrorService {
  private readonly userStoreService = inject(UserStoreService);
  private readonly customerStoreService = inject(CustomerStoreService);
  private readonly errorService = inject(ErrorService);

  /** Failed loads of the user and the customer: first those that still hold, then each new one. */
  catchError(): Observable<LoadError> {
    return merge(this.userStoreService.selectUserError(), this.customerStoreService.selectCustomerLoadError());
  }

  /** The failed load that holds now, or else the error for which a feature opened the error page. */
  getError(): LoadError | undefined {
    return this.getLoadError() ?? this.getFeatureError();
  }

  /** Customer and products are loaded with the user. */
  retry(): void {
    if (this.getError()) this.userStoreService.loadUser();
  }

  private getLoadError(): LoadError | undefined {
    let error: LoadError | undefined;
    this.catchError()
      .subscribe((loadError) => (error = loadError))
      .unsubscribe();
    return error;
  }

  private getFeatureError(): LoadError | undefined {
    const error = this.errorService.getError();
    return error && { status: error.typeError, name: error.title, message: error.message };
  }
}
