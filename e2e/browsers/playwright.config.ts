import { defineConfig } from '@playwright/test';

// Playwright only runs this test: it can't drive the system's Firefox or WebKit.
export default defineConfig({
  testMatch: '*.browser.ts',
  outputDir: '../../test-results',
  workers: 1,
  reporter: 'list',
  retries: process.env.CI ? 2 : 0,
  timeout: 240_000,
  expect: { timeout: 45_000 },
});
