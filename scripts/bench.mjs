import { chromium } from 'playwright';
import { pressCount } from './bench/cart.mjs';
import { compareCatalogues } from './bench/catalogue.mjs';
import { scrollLongFeed } from './bench/feed.mjs';
import { openQuietBrowser } from './bench/quietBrowser.mjs';
import { compareTalks } from './bench/talks.mjs';
import { findBrowser } from './browser.mjs';
import { assertFree, start, stopAll, untilAnswers } from './processes.mjs';

// Its own ports, so that it can run beside a preview or the journeys.
process.env.PREVIEW_PORT ||= '4200';
process.env.SERVICES_PORT ||= '4210';
const { browserOptions, PREVIEW_ORIGIN, PREVIEW_PORT, SERVICES_ORIGIN, SERVICES_PORT } = await import(
  './settings.mjs'
);

// `npm run bench -- start` runs only that measurement.
const { compareStarts } = await import('./bench/start.mjs');
const { bundleForBrowser } = await import('./bundle.mjs');

await assertFree({ PREVIEW_PORT, SERVICES_PORT });
start('node', ['services/main.ts'], { env: { SERVICES_PORT }, stdio: 'ignore' });
await untilAnswers(`${SERVICES_ORIGIN}/health`);

const isQuick = await compareStarts();
if (process.argv.includes('start')) process.exit(isQuick ? 0 : 1);

if ((await bundleForBrowser('bench-preview')) !== 0) process.exit(1);
start('node', ['scripts/serve.mjs', 'bench-preview'], { env: { PREVIEW_PORT } });
await untilAnswers(PREVIEW_ORIGIN);

const options = browserOptions((await findBrowser()) ?? chromium.executablePath());
const browser = await chromium.launch(options);

/** A new page like a phone's, with empty storage. */
async function openPage() {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true });
  const page = await context.newPage();
  return { page, devtools: await context.newCDPSession(page), close: () => context.close() };
}

const visit = await openQuietBrowser(options);
const checks = [
  () => scrollLongFeed(openPage, PREVIEW_ORIGIN, 'storefront'),
  () => scrollLongFeed(openPage, PREVIEW_ORIGIN, 'fervola'),
  () => compareCatalogues(openPage, visit, PREVIEW_ORIGIN),
  () => compareTalks(openPage, visit, PREVIEW_ORIGIN),
  () => pressCount(visit, PREVIEW_ORIGIN),
];
let isGood = isQuick;
for (const check of checks) isGood = (await check()) && isGood;
await browser.close();
stopAll();
process.exit(isGood ? 0 : 1);
