import { pathSegment } from './path';

/**
 * An address of the back end. What is inserted stays one path segment or one query value:
 * backEndAddress`/qox/rir/mail/v1/mailboxes-lookup?mailboxId=${address}`
 */
export function backEndAddress(texts: TemplateStringsArray, ...values: (string | number | boolean)[]): string {
  return texts.reduce((address, text, index) => {
    const encode = address.includes('?') ? encodeURIComponent : pathSegment;
    return address + encode(values[index - 1]) + text;
  });
}
