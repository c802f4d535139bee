import { defineConfig } from 'playwright/test';
import { browserOptions, PREVIEW_ORIGIN, SERVICES_ORIGIN } from '../scripts/settings.mjs';

const running = process.env.PREVIEW_URL;

export default defineConfig({
  testDir: '.',
  outputDir: '../test-results',
  fullyParallel: true,
  workers: '75%',
  // In ms, for a busy machine; journeys are usually much faster.
  timeout: 90_000,
  expect: { timeout: 20_000 },
  reporter: [['list']],
  use: {
    baseURL: running ?? PREVIEW_ORIGIN,
    viewport: { width: 390, height: 844 },
    screen: { width: 1440, height: 900 },
    hasTouch: true,
    launchOptions: browserOptions(process.env.CHROMIUM),
    screenshot: 'only-on-failure',
  },
  webServer: running
    ? undefined
    : [
        { command: 'npm run --silent services', url: `${SERVICES_ORIGIN}/health`, cwd: '..' },
        { command: 'node scripts/serve.mjs', url: PREVIEW_ORIGIN, cwd: '..' },
      ],
});
