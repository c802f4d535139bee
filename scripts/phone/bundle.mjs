import { mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT, run } from '../processes.mjs';
import { PHONE_BUILD, PREVIEW_BUILD } from '../settings.mjs';

const FOLDER = 'dist/phone';
const BUNDLE = `${FOLDER}/index.js`;

/** Bundles the app for Android as readable JavaScript, with the addresses of the local services. */
export async function bundleForPhone(entry = 'index.ts') {
  mkdirSync(join(ROOT, FOLDER), { recursive: true });
  const code = await run(
    'expo',
    [
      'export:embed',
      ...['--platform', 'android', '--dev', 'false', '--minify', 'false', '--entry-file', entry],
      ...['--bundle-output', BUNDLE, '--assets-dest', `${FOLDER}/res`],
    ],
    { env: { ...PREVIEW_BUILD, ...PHONE_BUILD }, stdio: ['ignore', 'ignore', 'inherit'] },
  );
  if (code !== 0) process.exit(code);
  return readFileSync(join(ROOT, BUNDLE), 'utf8');
}
