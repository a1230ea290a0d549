/**
 * An address of the back end. What is inserted stays one path segment or one query value:
 * backEndAddress`/qox/rir/mail/v1/mailboxes-lookup?mailboxId=${address}`
 */
export function backEndAddress(texts: TemplateStringsArray, ...values: (string | number | boolean)[]): string {
  return texts.reduce((address, text, index) => {
    const value = encodeURIComponent(values[index - 1]);
    return address + (address.includes('?') ? value : withoutPathSteps(value)) + text;
  });
}

/** A segment of dots alone would lead to another path, even when it is escaped once. */
const withoutPathSteps = (segment: string) => (/^\.{1,2}$/.test(segment) ? segment.replaceAll('.', '%252E') : segment);
