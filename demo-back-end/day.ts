import { addDays, lightFormat } from 'date-fns';

/** The day this many days from today, as "2030-01-31". Answers are dated when they are asked for, so none grows old. */
export const day = (offset: number, pattern = 'yyyy-MM-dd') => lightFormat(addDays(new Date(), offset), pattern);

/** The same as a customer reads it. */
export const shownDay = (offset: number) => day(offset, 'dd.MM.yyyy');
