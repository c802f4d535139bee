import { findBrowser } from './browser.mjs';
import { assertFree, run, start, stopAll, untilAnswers } from './processes.mjs';

const args = process.argv.slice(2);

// PREVIEW_URL: uses a running preview and its services, without a build.
if (!process.env.PREVIEW_URL) {
  process.env.PREVIEW_PORT ||= '4300';
  process.env.SERVICES_PORT ||= '4310';
  const { PREVIEW_ORIGIN, PREVIEW_PORT, SERVICES_ORIGIN, SERVICES_PORT } = await import('./settings.mjs');
  await assertFree({ PREVIEW_PORT, SERVICES_PORT });
  const { bundleForBrowser } = await import('./bundle.mjs');
  if ((await bundleForBrowser('faults-preview')) !== 0) process.exit(1);
  start('node', ['services/main.ts'], { stdio: 'ignore' });
  start('node', ['scripts/serve.mjs', 'faults-preview']);
  await untilAnswers(`${SERVICES_ORIGIN}/health`);
  await untilAnswers(PREVIEW_ORIGIN);
}

const CHROMIUM = await findBrowser();
const code = await run('node', ['--no-warnings', 'e2e/faults/main.ts', ...args], { env: { CHROMIUM } });
stopAll();
process.exit(code);
