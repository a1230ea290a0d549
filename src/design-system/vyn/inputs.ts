/**
 * Gives names to numeric key codes, reads the code from a keyboard event and turns the codes of
 * digits and letters into characters.
 */
export const KEY_TAB = 9;
export const KEY_ENTER = 13;
export const KEY_ESCAPE = 27;
export const KEY_SPACE = 32;
export const KEY_PAGE_UP = 33;
export const KEY_PAGE_DOWN = 34;
export const KEY_ARROW_LEFT = 37;
export const KEY_ARROW_UP = 38;
export const KEY_ARROW_RIGHT = 39;
export const KEY_ARROW_DOWN = 40;
export const KEY_NR_0 = 48;
export const KEY_NR_1 = 49;
export const KEY_NR_9 = 57;

const KEYPAD_0 = 96;
const KEYPAD_9 = 105;

export function getKeyCode(event: KeyboardEvent): number {
  return event.which || event.keyCode;
}

export function containsKey(keyCode: number, keyCodes: readonly number[]): boolean {
  return keyCodes.includes(keyCode);
}

/** The character that the key types, in lower case; empty for every other key. */
export function getKeyValue(keyCode: number): string {
  if (keyCode < KEY_NR_0 || keyCode > KEYPAD_9) return '';
  // Keypad codes overlap with the character codes of lower-case letters, so they are subtracted:
  // 97 gives "1", not "a". Code 65 gives "A", then "a".
  return keyCode >= KEYPAD_0 ? String(keyCode - KEYPAD_0) : String.fromCharCode(keyCode).toLowerCase();
}
