import { install } from './install.mjs';
import { run } from './processes.mjs';

const STEPS = [
  {
    name: 'format and lint',
    command: ['npm', 'run', '--silent', 'lint'],
    onFailure: '`npm run format` mends most of it',
  },
  {
    name: 'types',
    command: ['npm', 'run', '--silent', 'types'],
    onFailure: 'see the errors above; alone: `npm run types`',
  },
  {
    name: 'components and logic',
    command: ['npm', 'run', '--silent', 'unit'],
    onFailure: 'one file alone: `npm run unit -- path`',
  },
  {
    name: 'services',
    command: ['npm', 'run', '--silent', 'unit:services'],
    onFailure: 'alone: `npm run unit:services`',
  },
  {
    name: 'start on the phone',
    command: ['npm', 'run', '--silent', 'phone'],
    onFailure: 'alone: `npm run phone`; see scripts/phone/README.md',
  },
  {
    name: 'browser journeys',
    // Repeated once, as a busy machine may interrupt a journey, but not twice. Such a journey is listed as
    // flaky.
    command: ['npm', 'run', '--silent', 'e2e', '--', '--retries=1'],
    onFailure: 'one alone: `npm run e2e -- name`; pictures are in test-results/',
  },
];

await install();

const results = [];
for (const { name, command, onFailure } of STEPS) {
  console.log(`\n── ${name}`);
  const began = Date.now();
  const [program, ...args] = command;
  const passed = (await run(program, args)) === 0;
  results.push({ name, passed, onFailure, seconds: Math.round((Date.now() - began) / 1000) });
}

console.log('\n── summary');
for (const { name, passed, onFailure, seconds } of results) {
  console.log(`${passed ? '✓' : '✗'} ${name} (${seconds} s)${passed ? '' : `: ${onFailure}`}`);
}
const failed = results.filter(({ passed }) => !passed).length;
console.log(`${results.length - failed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
