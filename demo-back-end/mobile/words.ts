const languages = ['de', 'en', 'fr', 'it'];

export type Say = (german: string, english: string, french: string, italian: string) => string;

/** Speaks the language that the app asks for, else German. */
export const wordsIn =
  (language = ''): Say =>
  (...words) =>
    words[Math.max(languages.indexOf(language), 0)];

/** The app colours what stands in `colorize`. */
export function amountLeft(say: Say, left: number, initial: number, measure: string): string {
  const part = `<colorize>${left} ${measure}</colorize>`;
  const all = `${initial} ${measure}`;
  return say(
    `${part} von ${all.replace('Tage', 'Tagen')} übrig`,
    `${part} of ${all} left`,
    `${part} sur ${all} restants`,
    `${part} di ${all} rimanenti`,
  );
}
