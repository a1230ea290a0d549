import { inject, Injectable } from '@angular/core';
import { LocationRef } from '@front-end-library';
import { environment } from '../environment/environment';
import { HrefInterceptorService } from './href-interceptor.service';

/** Portals send the customer back to the web site, since no address leads into the native app. */
@Injectable({ providedIn: 'root' })
export class KivLocationRef extends LocationRef {
  private readonly location = new NativeLocation(inject(HrefInterceptorService));

  override get nativeLocation(): NativeLocation {
    return this.location;
  }
}

class NativeLocation implements Pick<Location, 'href' | 'hostname'> {
  readonly hostname = environment.careFrontend;

  constructor(private readonly hrefInterceptor: HrefInterceptorService) {}

  get href(): string {
    return environment.careFrontend;
  }

  set href(url: string) {
    this.hrefInterceptor.requestNativeOpenExternalUrl(url);
  }
}
