import { assertFree, start, untilAnswers } from './processes.mjs';

// Its own port, so that it can run beside other services.
process.env.SERVICES_PORT ||= '4410';
const { SERVICES_ORIGIN, SERVICES_PORT } = await import('./settings.mjs');
const { bundleForPhone } = await import('./phone/bundle.mjs');
const { openInNode } = await import('./phone/openInNode.mjs');
const { STARTS } = await import('./phone/starts.mjs');

await assertFree({ SERVICES_PORT });
console.log('Making the bundle …');
const bundle = await bundleForPhone();
start('npm', ['run', '--silent', 'services'], { stdio: 'ignore' });
await untilAnswers(`${SERVICES_ORIGIN}/health`);

let isGood = true;
for (const opening of STARTS) {
  const { missing, errors, shown } = await openInNode(bundle, opening);
  const isDrawn = !missing.length && !errors.length;
  isGood &&= isDrawn;
  console.log(`${isDrawn ? '✓' : '✗'} ${opening.name}`);
  if (missing.length) {
    console.log(`  never drawn: ${missing.join(' | ')}`);
    console.log(`  there was:   ${shown.slice(0, 12).join(' | ') || 'nothing'}`);
  }
  for (const error of errors) console.log(`  ${error.split('\n').slice(0, 8).join('\n  ')}`);
}
process.exit(isGood ? 0 : 1);
