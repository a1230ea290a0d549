import { Injectable } from '@angular/core';

/** The page's address. Inside the native app the app shell puts its own in this place. */
@Injectable({ providedIn: 'root' })
export class LocationRef {
  get nativeLocation(): Pick<Location, 'href' | 'hostname'> {
    return window.location;
  }
}
