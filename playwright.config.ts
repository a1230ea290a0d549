import { defineConfig, devices } from '@playwright/test';
import { getBrowser } from './e2e/browser.ts';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 4,
  forbidOnly: !!process.env['CI'],
  retries: 0,
  reporter: 'list',
  use: {
    ...devices['Pixel 7'],
    viewport: { width: 375, height: 812 },
    locale: 'de-CH',
    trace: 'retain-on-failure',
    launchOptions: await getBrowser(),
  },
});
