import { defineConfig, devices } from '@playwright/test';
import { getBrowser } from './e2e/browser.ts';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 4,
  forbidOnly: !!process.env['CI'],
  retries: 0,
  reporter: 'list',
  // Generous, so that a busy machine fails nothing: a journey that passes never waits this long.
  timeout: 90_000,
  expect: { timeout: 15_000 },
  use: {
    ...devices['Pixel 7'],
    viewport: { width: 375, height: 812 },
    locale: 'de-CH',
    screenshot: 'only-on-failure',
    launchOptions: await getBrowser(),
  },
});
