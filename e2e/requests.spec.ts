/*
 * Watches what leaves the page: the headers of its back end requests, its console messages and the
 * links that are followed. The first test collects everything while products load and a link is
 * opened, and judges it afterwards; the others hand one link each to the page and check what the
 * phone is asked to do.
 */
import { expect, followLink, test } from './app.ts';

test('every request says who asks, and the console tells no secret', async ({ page, open }) => {
  const requests: { path: string; headers: Record<string, string> }[] = [];
  const console: string[] = [];
  // Both listeners must be in place before `open`, or the first messages and requests would be
  // missed.
  page.on('console', (message) => console.push(message.text()));
  page.on('request', (request) => {
    const { pathname } = new URL(request.url());
    if (/^\/(qox|voxilo)\//.test(pathname)) requests.push({ path: pathname, headers: request.headers() });
  });
  await open('/products');
  await page.getByRole('link', { name: 'Fixora' }).click();
  await expect.poll(() => requests.some(({ path }) => path.endsWith('/encrypt'))).toBe(true);

  const ids = requests.map(({ headers }) => headers['zyb-request-id']);
  // Each request needs an id of its own, while all of them share one business transaction id.
  expect(new Set(ids).size).toBe(requests.length);
  expect(new Set(requests.map(({ headers }) => headers['zyb-businesstx-id'])).size).toBe(1);
  for (const { path, headers } of requests) {
    expect(headers, path).toMatchObject({
      authorization: expect.stringMatching(/^Bearer .+/),
      id_token: expect.stringMatching(/.+/),
      'cache-control': 'no-cache',
      pragma: 'no-cache',
    });
    // The demands grow step by step: these requests need only the common headers, /customers/v2
    // also channel and language, and the remaining ones the customer's type and segment as well.
    if (/user\/profile|permittedObjects/.test(path)) continue;
    expect(headers, path).toMatchObject({ channel: 'selfcare', lang: 'de' });
    if (path.endsWith('/customers/v2')) continue;
    expect(headers, path).toMatchObject({ 'x-qox-cust-type': 'Person', 'x-qox-cust-seg': 'RES' });
  }

  // Cuts off "Bearer ", seven characters, so that the bare token is searched for too.
  const secrets = requests.flatMap(({ headers }) => [headers['authorization'].slice(7), headers['id_token']]);
  for (const secret of secrets) expect(console.join('\n')).not.toContain(secret);
  // No question mark at all may be logged, which keeps query strings out of the console.
  expect(console.join('\n')).not.toMatch(/\?/);
});

/**
 * An entry without an action must have no effect on page or title. The address starting with //
 * takes over the scheme of the page, here http.
 */
const links: [href: string, action?: string, address?: string][] = [
  ['https://shop.example/a?b=c', 'openUrl', 'https://shop.example/a?b=c'],
  ['http://shop.example/', 'openExternalUrl', 'http://shop.example/'],
  ['tel:0800800800', 'openExternalUrl', 'tel:0800800800'],
  ['//evil.example/x', 'openExternalUrl', 'http://evil.example/x'],
  ['javascript:document.title="stolen"'],
];
for (const [href, action, address] of links) {
  test(`a link to ${href} never leaves the page`, async ({ page, open, askedPhone }) => {
    await open('/products');
    await expect(page.getByRole('button', { name: 'E-Mail' })).toBeVisible();
    const url = page.url();
    await followLink(page, href);
    if (action) await expect.poll(() => askedPhone(action)).toEqual([[address]]);
    expect(page.url()).toBe(url);
    expect(await page.title()).not.toBe('stolen');
  });
}
