import { run } from './processes.mjs';
import { PREVIEW_BUILD } from './settings.mjs';

/** Builds the preview as static files. */
export const bundleForBrowser = (folder = 'preview') =>
  run('expo', ['export', '--platform', 'web', '--output-dir', `dist/${folder}`], { env: PREVIEW_BUILD });
