/** Of a channel, in pixels and with its line: as in the style sheet, where it grows with the letters. */
export const getRowHeight = () => 3.5625 * parseFloat(getComputedStyle(document.documentElement).fontSize);
