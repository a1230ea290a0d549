import { effect, inject } from '@angular/core';
import { CarePhoneNumberFormattedPipe } from '../phone-numbers/phone-number-formatted.pipe';
import { OWNER } from './owner';

/** Says by its number or its place whose cards are on the screen, as long as the caller is there. */
export function showOwner(owner: () => string | undefined): void {
  const [shownOwner, numbers] = [inject(OWNER), inject(CarePhoneNumberFormattedPipe)];

  effect((onCleanup) => {
    const given = owner();
    if (!given) return;
    // No line begins in the midst of a phone number, or with that of a house.
    const name = numbers.transform(given).replaceAll(/ (?=\d)/g, '\u00a0');
    shownOwner.set(name);
    // The next one may be there already.
    onCleanup(() => shownOwner.update((shown) => (shown === name ? '' : shown)));
  });
}
