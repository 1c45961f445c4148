import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/support/chromium';

const TIME_ZONE = 'Europe/Athens';

// So that "today" is the same day in a test's own code as in its browser.
process.env.TZ = TIME_ZONE;

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.e2e.ts',
  globalSetup: './e2e/support/globalSetup.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  // A test that passes only on a later try is reported as flaky.
  retries: process.env.CI ? 2 : 0,
  timeout: 180_000,
  expect: { timeout: 30_000 },
  use: {
    viewport: { width: 390, height: 844 },
    locale: 'en-GB',
    timezoneId: TIME_ZONE,
    actionTimeout: 30_000,
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: findChromium() },
  },
});
