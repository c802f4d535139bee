import { once } from 'node:events';
import { chromium } from 'playwright';
import { pressCount } from './bench/cart.mjs';
import { compareCatalogues } from './bench/catalogue.mjs';
import { scrollLongFeed } from './bench/feed.mjs';
import { openQuietBrowser } from './bench/quietBrowser.mjs';
import { compareStart } from './bench/start.mjs';
import { compareTalks } from './bench/talks.mjs';
import { findBrowser } from './browser.mjs';
import { assertFree, start, stopAll, untilAnswers } from './processes.mjs';

// Ports of its own, so that neither a started preview nor the journeys are in its way.
process.env.PREVIEW_PORT ||= '4200';
process.env.SERVICES_PORT ||= '4210';
const { browserOptions, PREVIEW_ORIGIN, PREVIEW_PORT, SERVICES_ORIGIN, SERVICES_PORT } = await import(
  './settings.mjs'
);

// An app's name measures that one only, `--built` the builds that lie there.
const APPS = ['storefront', 'fervola'];
const named = APPS.filter(app => process.argv.includes(app));
const apps = named.length ? named : APPS;

await assertFree({ PREVIEW_PORT, SERVICES_PORT });
if (!process.argv.includes('--built')) {
  const { bundleForBrowser } = await import('./bundle.mjs');
  for (const app of apps) if ((await bundleForBrowser(`bench-${app}`, app)) !== 0) process.exit(1);
}
start('node', ['services/main.ts'], { env: { SERVICES_PORT }, stdio: 'ignore' });
await untilAnswers(`${SERVICES_ORIGIN}/health`);

const options = browserOptions((await findBrowser()) ?? chromium.executablePath());
const browser = await chromium.launch(options);

/** A page as on a phone; nothing is left from an earlier one. */
async function openPage() {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true });
  const page = await context.newPage();
  return { page, devtools: await context.newCDPSession(page), close: () => context.close() };
}

const visit = await openQuietBrowser(options);
let isGood = true;
for (const app of apps) {
  const server = start('node', ['scripts/serve.mjs', `bench-${app}`], { env: { PREVIEW_PORT } });
  await untilAnswers(PREVIEW_ORIGIN);
  isGood = (await compareStart(openPage, visit, PREVIEW_ORIGIN, app)) && isGood;
  isGood = (await scrollLongFeed(openPage, PREVIEW_ORIGIN, app)) && isGood;
  if (app === 'storefront') {
    isGood = (await compareCatalogues(openPage, visit, PREVIEW_ORIGIN)) && isGood;
    isGood = (await compareTalks(openPage, visit, PREVIEW_ORIGIN)) && isGood;
    isGood = (await pressCount(visit, PREVIEW_ORIGIN)) && isGood;
  }
  const ended = once(server, 'exit');
  server.kill();
  await ended;
}
await browser.close();
stopAll();
process.exit(isGood ? 0 : 1);
