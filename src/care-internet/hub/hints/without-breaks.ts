/** A screen reader gets a hint as plain text, and would read its tags out. */
export const withoutBreaks = (message: string) => message.replace(/(<br\/>)+/g, '\n');
