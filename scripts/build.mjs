import { rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { install } from './install.mjs';
import { ROOT, run } from './processes.mjs';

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
  {
    env: {
      NODE_ENV: 'production',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      // Expo's own fetch words failures as Android does. The chat's library takes "connection abort", which a change
      // from Wi-Fi to mobile data brings, for a request that it cancelled itself, and hears nothing from then on.
      EXPO_PUBLIC_USE_RN_FETCH: '1',
    },
  },
);
if (code !== 0) process.exit(code);

console.log(`${BUNDLE}: ${(statSync(join(ROOT, BUNDLE)).size / 1e6).toFixed(1)} MB of Hermes bytecode`);
