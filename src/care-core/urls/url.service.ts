/*
 * Reads the current address and opens others, through injected references to location and window
 * that tests can replace.
 */
import { inject, Injectable } from '@angular/core';
import { LocationRef, WindowRef } from '@front-end-library';
import { isObservable, Observable, of, take } from 'rxjs';
import { getParameterByName } from './query-parameters';

@Injectable({ providedIn: 'root' })
export class UrlService {
  private readonly locationRef = inject(LocationRef);
  private readonly windowRef = inject(WindowRef);

  /** Has no reader. */
  get hostname(): string {
    return this.locationRef.nativeLocation.hostname;
  }

  href(): string {
    return this.locationRef.nativeLocation.href;
  }

  getParameterByNameFromCurrentUrl(name: string): string | null {
    return getParameterByName(name, this.href());
  }

  /** Of a stream, the first address counts. */
  navigateToUrl(url: string | Observable<string>): void {
    // Wraps a plain address in a stream, so both kinds take the same way below.
    const urls = isObservable(url) ? url : of(url);
    // `take(1)` ends the subscription, so later values do not navigate again; a stream that
    // completes empty opens nothing.
    urls.pipe(take(1)).subscribe((address) => this.windowRef.secureOpen(address, '_self'));
  }

  navigateToUrlInNewTab(url: string): void {
    this.windowRef.secureOpen(url, '_blank');
  }
}
