import { rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { install } from './install.mjs';
import { ROOT, run } from './processes.mjs';
import { PHONE_BUILD } from './settings.mjs';

const FOLDER = 'dist/android';
const BUNDLE = `${FOLDER}/index.android.bundle`;

await install();

rmSync(join(ROOT, FOLDER), { recursive: true, force: true });
const code = await run(
  'expo',
  [
    'export:embed',
    ...['--platform', 'android', '--dev', 'false', '--bytecode', '--entry-file', 'index.ts'],
    ...['--bundle-output', BUNDLE, '--assets-dest', `${FOLDER}/res`],
  ],
  { env: PHONE_BUILD },
);
if (code !== 0) process.exit(code);

console.log(`${BUNDLE}: ${(statSync(join(ROOT, BUNDLE)).size / 1e6).toFixed(1)} MB of Hermes bytecode`);
