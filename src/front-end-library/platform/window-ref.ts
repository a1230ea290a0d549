import { Injectable } from '@angular/core';

/** The page's window. Inside the native app the app shell puts its own in this place. */
@Injectable({ providedIn: 'root' })
export class WindowRef {
  get nativeWindow(): Window & typeof globalThis {
    return window;
  }

  /** Opens an address in this window ("_self" or no target), or in another one that cannot reach back. */
  secureOpen(url: string, target = '', features = '', replace = false): void {
    if (!url) return;

    const { location } = this.nativeWindow;
    if (target && target !== '_self') {
      this.nativeWindow.open(url, target, [features, 'noopener'].filter(Boolean).join());
    } else if (replace) {
      location.replace(url);
    } else {
      location.assign(url);
    }
  }
}
