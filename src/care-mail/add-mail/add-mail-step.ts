/** At OVERVIEW the card shows its own content. */
export type AddMailStep = 'OVERVIEW' | 'MAIL' | 'PASSWORD' | 'CONFIRMATION';
