import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT, run } from './processes.mjs';
import { PREVIEW_BUILD } from './settings.mjs';

const SCRIPTS = '_expo/static/js/web';
/** What each root begins with, by the root's name in the page's address. */
const ROOT_FILES = {
  storefront: ['App', 'NavigationRoutes'],
  fervola: ['FervolaApp', 'Screens', 'HomeScreen'],
  gallery: ['Gallery'],
  bare: ['BarePage'],
};

/** Runs in the page: the root's files come and are compiled while the browser works through those before them. */
function fetchRoot(roots) {
  // A wide window only shows the panel, and the same page in the panel's phone.
  if (innerWidth >= 900 && parent === window) return;
  const files = roots[new URLSearchParams(location.search).get('app') ?? 'storefront'] ?? [];
  for (const href of files)
    document.head.append(
      Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }),
    );
  // The bundler's own loader is there once the page's first scripts have run. What fails is asked for again when needed.
  addEventListener('DOMContentLoaded', () => __loadBundleAsync(files).catch(() => {}));
}

function quickenStart(folder) {
  let code = '';
  for (const name of readdirSync(join(folder, SCRIPTS))) {
    const path = join(folder, SCRIPTS, name);
    const script = readFileSync(path, 'utf8');
    // Chromium compiles all functions of such a file as it arrives, off the main thread, not at their first call.
    writeFileSync(path, `//# allFunctionsCalledOnLoad\n${script}`);
    code += script;
  }

  // Whoever imports a file lists it first, then those that it shares with others.
  const filesOf = name => JSON.parse(code.match(`\\["/${SCRIPTS}/${name}-[^\\]]+\\]`)?.[0] ?? '[]');
  const files = Object.entries(ROOT_FILES).map(([root, names]) => [
    root,
    [...new Set(['openPhone', ...names].flatMap(filesOf))],
  ]);
  const page = join(folder, 'index.html');
  const script = `<script>(${fetchRoot})(${JSON.stringify(Object.fromEntries(files))})</script>`;
  writeFileSync(page, readFileSync(page, 'utf8').replace('<title>', `${script}<title>`));
}

/** The preview as files; with `measured`, the name of a root, nothing but what that one needs. */
export async function bundleForBrowser(folder = 'preview', measured = '') {
  const code = await run('expo', ['export', '--platform', 'web', '--output-dir', `dist/${folder}`], {
    env: { ...PREVIEW_BUILD, ...(measured && { EXPO_PUBLIC_BENCH: measured }) },
  });
  if (code === 0) quickenStart(join(ROOT, 'dist', folder));
  return code;
}
