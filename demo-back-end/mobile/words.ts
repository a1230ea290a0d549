import type { Line } from '../customers.ts';

export type Say = (german: string, english: string) => string;

/** The everyday household reads German; the other customers' lines speak English, for testers. */
export const wordsFor =
  ({ key }: Line): Say =>
  (german, english) =>
    key.startsWith('100-') ? german : english;

/** The app colours what stands in `colorize`. */
export const amountLeft = (say: Say, left: number, initial: number, measure: string) =>
  say(
    `<colorize>${String(left).replace('.', ',')} ${measure}</colorize> von ${initial} ${measure} übrig`,
    `<colorize>${left} ${measure}</colorize> of ${initial} ${measure} left`,
  );
