import { defineConfig } from '@playwright/test';
import journeys from '../../../playwright.config';

/** The journeys' browser. Packages may have to be downloaded first, which takes minutes. */
export default defineConfig(journeys, {
  testDir: '.',
  outputDir: '../../../dist/guide',
  preserveOutput: 'failures-only',
  globalSetup: undefined,
  workers: 1,
  retries: 0,
  timeout: 1_200_000,
});
