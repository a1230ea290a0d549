/*
 * Gives the address of the cancellation form, choosing the business or the residential page by
 * `isSme`.
 */
import { Injectable } from '@angular/core';
import { injectUrl } from '../inject-url';
import { pages } from './pages';

@Injectable({ providedIn: 'root' })
export class CancellationFormUrlFactoryService {
  private readonly url = injectUrl();

  readonly getCancellationFormUrl = (isSme: boolean) =>
    this.url(isSme ? pages.businessCancellationForm : pages.cancellationForm);
}
