import { inject, Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { PresentationStyle, ResponsiveService } from '@care-core';
import { map } from 'rxjs';

/** Below 1024 px the cards of a hub are tiles: they say less, and all of a tile is its `card-link`. */
export function injectIsTileView(): Signal<boolean> {
  const style = inject(ResponsiveService).onPresentationStyleChange();
  return toSignal(style.pipe(map((style) => style !== PresentationStyle.DESKTOP)), { initialValue: true });
}

/** For hubs whose cards are tiles on a phone only, below 768 px. */
export function injectIsPhoneView(): Signal<boolean> {
  const style = inject(ResponsiveService).onPresentationStyleChange();
  return toSignal(style.pipe(map((style) => style === PresentationStyle.PHONE)), { initialValue: true });
}
