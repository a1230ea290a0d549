import { effect, inject } from '@angular/core';
import { CarePhoneNumberFormattedPipe } from '../phone-numbers/phone-number-formatted.pipe';
import { OWNER } from './owner';

/** Says by its number or its place whose cards are on the screen, as long as the caller is there. */
export function showOwner(owner: () => string | undefined): void {
  const [shownOwner, numbers] = [inject(OWNER), inject(CarePhoneNumberFormattedPipe)];

  effect((onCleanup) => {
    const given = owner();
    if (!given) return;
    const formatted = numbers.transform(given);
    // A number stays on one line.
    const name = formatted === given ? given : formatted.replaceAll(' ', '\u00a0');
    shownOwner.set(name);
    // The next one may be there already.
    onCleanup(() => shownOwner.update((shown) => (shown === name ? '' : shown)));
  });
}
