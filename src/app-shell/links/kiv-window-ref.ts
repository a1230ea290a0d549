import { inject, Injectable } from '@angular/core';
import { WindowRef } from '@front-end-library';
import { HrefInterceptorService } from './href-interceptor.service';

/** Every address opens through the native app, whatever window it was meant for. */
@Injectable({ providedIn: 'root' })
export class KivWindowRef extends WindowRef {
  private readonly hrefInterceptor = inject(HrefInterceptorService);

  override secureOpen(url: string): void {
    if (url) this.hrefInterceptor.requestNativeOpenExternalUrl(url);
  }
}
