import { run } from './processes.mjs';
import { PREVIEW_BUILD } from './settings.mjs';

/** The preview as files. */
export const bundleForBrowser = (folder = 'preview') =>
  run('expo', ['export', '--platform', 'web', '--output-dir', `dist/${folder}`], { env: PREVIEW_BUILD });
