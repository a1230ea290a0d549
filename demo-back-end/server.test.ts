/*
 * Checks which addresses give a file of the built app, which give its start page and which give an
 * error, using a throwaway folder in place of a real build.
 */
import assert from 'node:assert/strict';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, test } from 'node:test';

const builtApp = mkdtempSync(join(tmpdir(), 'built-app-'));
mkdirSync(join(builtApp, 'assets/i18n'), { recursive: true });
// Each file contains its own path, so the text of an answer tells which file was served.
for (const file of ['index.html', 'phone.html', 'assets/i18n/de']) writeFileSync(join(builtApp, file), file);
after(() => rmSync(builtApp, { recursive: true }));

// Must be set before server.ts loads, because that module reads APP_DIR at once. A static import
// would run first, hence the dynamic one.
process.env['APP_DIR'] = builtApp;
const { server } = await import('./server.ts');

/**
 * A text is the file expected; a number is the status expected.
 */
const cases = {
  '/www/': 'index.html',
  '/www/products/mobile/MB100-1?hub=MA100-1': 'index.html',
  '/www/dashboard/telephony/barring/V100-1-_-N100-1-1': 'index.html',
  '/www/phone.html': 'phone.html',
  '/www/assets/i18n/de': 'assets/i18n/de',
  '/www/assets/i18n/rm': 404,
  '/www/main-OLD.js': 404,
  '/': 302,
  '/products': 404,
  '/assets/i18n/de': 404,
  '/qox/unknown': 404,
  '/voxilo/unknown': 404,
};

for (const [address, expected] of Object.entries(cases)) {
  test(`${address} gives ${expected}`, async () => {
    const response = await server.request(address);
    // `ok` covers 200 to 299 only, so the redirect is compared by its 302.
    assert.equal(response.ok ? await response.text() : response.status, expected);
  });
}
