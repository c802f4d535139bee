import { chromium } from 'playwright';
import { openQuietBrowser } from './bench/quietBrowser.mjs';
import { scrollLongFeed } from './bench/scroll.mjs';
import { compareStart } from './bench/start.mjs';
import { findBrowser } from './browser.mjs';
import { assertFree, start, stopAll, untilAnswers } from './processes.mjs';

// Ports of its own, so that neither a started preview nor the journeys are in its way.
process.env.PREVIEW_PORT ||= '4200';
process.env.SERVICES_PORT ||= '4210';
const { browserOptions, PREVIEW_ORIGIN, PREVIEW_PORT, SERVICES_ORIGIN, SERVICES_PORT } = await import(
  './settings.mjs'
);

await assertFree({ PREVIEW_PORT, SERVICES_PORT });
// `--built` measures the build that lies there.
if (!process.argv.includes('--built')) {
  const { bundleForBrowser } = await import('./bundle.mjs');
  if ((await bundleForBrowser('bench')) !== 0) process.exit(1);
}
start('node', ['services/main.ts'], { env: { SERVICES_PORT }, stdio: 'ignore' });
start('node', ['scripts/serve.mjs', 'bench'], { env: { PREVIEW_PORT } });
await untilAnswers(`${SERVICES_ORIGIN}/health`);
await untilAnswers(PREVIEW_ORIGIN);

const options = browserOptions((await findBrowser()) ?? chromium.executablePath());
const browser = await chromium.launch(options);

/** A page as on a phone; nothing is left from an earlier one. */
async function openPage() {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true });
  const page = await context.newPage();
  return { page, devtools: await context.newCDPSession(page), close: () => context.close() };
}

const isQuick = await compareStart(openPage, await openQuietBrowser(options), PREVIEW_ORIGIN);
const isSteady = await scrollLongFeed(openPage, PREVIEW_ORIGIN);
await browser.close();
stopAll();
process.exit(isQuick && isSteady ? 0 : 1);
