import { run } from './processes.mjs';
import { PREVIEW_BUILD } from './settings.mjs';

/** The preview as files, for the journeys. */
export const bundleForBrowser = () =>
  run('expo', ['export', '--platform', 'web', '--output-dir', 'dist/preview'], { env: PREVIEW_BUILD });
