export const availableLanguages = ['de', 'en', 'fr', 'it'] as const;
export type Language = (typeof availableLanguages)[number];
