import { inject, Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { PresentationStyle, ResponsiveService } from '@care-core';
import { map } from 'rxjs';

/** Below 1024 px the cards of a hub are tiles: they say less, and all of a tile is its `card-link`. */
export function injectIsTileView(): Signal<boolean> {
  return injectIsStyle((style) => style !== PresentationStyle.DESKTOP);
}

/** For hubs whose cards are tiles only below 768 px. */
export function injectIsPhoneView(): Signal<boolean> {
  return injectIsStyle((style) => style === PresentationStyle.PHONE);
}

function injectIsStyle(matches: (style: PresentationStyle) => boolean): Signal<boolean> {
  return toSignal(inject(ResponsiveService).onPresentationStyleChange().pipe(map(matches)), { initialValue: true });
}
