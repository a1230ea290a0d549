import { addDays, formatISO } from 'date-fns';

/** So many days from today, as "2030-01-31". Answers are dated with it when they are asked for, so none grows old. */
export const day = (offset: number) => formatISO(addDays(new Date(), offset), { representation: 'date' });
