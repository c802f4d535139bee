import { findBrowser } from './browser.mjs';
import { run } from './processes.mjs';

const args = process.argv.slice(2);

// PREVIEW_URL: runs the journeys against a running preview and its services, without a build.
if (!process.env.PREVIEW_URL) {
  // Their own ports, so that the journeys can run beside a preview.
  process.env.PREVIEW_PORT ||= '4100';
  process.env.SERVICES_PORT ||= '4110';
  const { bundleForBrowser } = await import('./bundle.mjs');
  const code = await bundleForBrowser();
  if (code !== 0) process.exit(code);
}

const CHROMIUM = await findBrowser();
process.exit(
  await run('playwright', ['test', '--config', 'e2e/playwright.config.ts', ...args], { env: { CHROMIUM } }),
);
