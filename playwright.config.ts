import { defineConfig } from '@playwright/test';
import { chromiumPath } from './scripts/chromium';

const FEATURES_OFF = [
  // Chromium would draw the address bar's hidden pop-ups for every journey, in a process of their own.
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  // This list takes the place of Playwright's own, so it repeats what Playwright relies on.
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'DestroyProfileOnBrowserClose',
  'HttpsUpgrades',
  'HttpsFirstBalancedModeAutoEnable',
  'PaintHolding',
  'ThirdPartyStoragePartitioning',
  'LensOverlay',
  'MediaRouter',
  'OptimizationHints',
  'NetworkTimeServiceQuerying',
  'AimEnabled',
  'PreconnectToSearch',
];

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/support/globalSetup.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // A journey that passes only at its second try is listed as flaky, and wants mending.
  retries: process.env.CI ? 1 : 0,
  reporter: 'list',
  // The limits are there to end a journey that hangs. A busy machine is ten times slower, and must pass.
  timeout: 180_000,
  expect: { timeout: 30_000 },
  use: {
    launchOptions: { executablePath: chromiumPath(), args: [`--disable-features=${FEATURES_OFF}`] },
    viewport: { width: 390, height: 844 },
    timezoneId: 'Europe/Berlin',
    locale: 'en-GB',
    actionTimeout: 30_000,
    screenshot: 'only-on-failure',
  },
});
