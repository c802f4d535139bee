import { install } from './install.mjs';
import { assertFree, start, stopAll, untilAnswers } from './processes.mjs';
import { PREVIEW_BUILD, PREVIEW_ORIGIN, PREVIEW_PORT, SERVICES_ORIGIN, SERVICES_PORT } from './settings.mjs';

await assertFree({ PREVIEW_PORT, SERVICES_PORT });
await install();

console.log('Starting the local services and the preview …');
const parts = [
  start('npm', ['run', '--silent', 'services'], { env: { SERVICES_PORT } }),
  start('expo', ['start', '--port', String(PREVIEW_PORT)], {
    // A single bundle, so that a screen needn't be bundled when it is first opened.
    env: { ...PREVIEW_BUILD, EXPO_NO_METRO_LAZY: '1' },
    stdio: ['ignore', 'ignore', 'inherit'],
  }),
];
for (const part of parts) {
  part.once('exit', code => {
    stopAll();
    process.exit(code ?? 1);
  });
}

await untilAnswers(`${SERVICES_ORIGIN}/health`);
await untilAnswers(PREVIEW_ORIGIN);
// The first request takes long, as it bundles the app; afterwards the page opens at once. It also shows
// errors of the bundler.
const page = await (await fetch(PREVIEW_ORIGIN)).text();
const [, bundle] = page.match(/<script src="([^"]+)"/) ?? [];
if (bundle) await (await fetch(new URL(bundle.replaceAll('&amp;', '&'), PREVIEW_ORIGIN))).arrayBuffer();

console.log(`\nBoth apps are at ${PREVIEW_ORIGIN}   (Ctrl-C ends everything)\n`);
