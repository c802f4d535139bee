import { run } from './processes.mjs';
import { PREVIEW_BUILD } from './settings.mjs';

/** The preview as files: `dist/preview` for the journeys, `dist/bench` with nothing but what is measured. */
export const bundleForBrowser = (folder = 'preview') =>
  run('expo', ['export', '--platform', 'web', '--output-dir', `dist/${folder}`], {
    env: { ...PREVIEW_BUILD, ...(folder === 'bench' && { EXPO_PUBLIC_BENCH: 'true' }) },
  });
