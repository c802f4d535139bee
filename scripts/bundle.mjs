import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT, run } from './processes.mjs';
import { PREVIEW_BUILD } from './settings.mjs';

const SCRIPTS = '_expo/static/js/web';
/** What each root begins with, by the root's name in the page's address. */
const ROOT_FILES = {
  storefront: ['App', 'NavigationRoutes'],
  fervola: ['FervolaApp', 'HomeScreen'],
  gallery: ['Gallery'],
  bare: ['BarePage'],
};

/** Runs in the page: the root's file comes and is compiled while the browser works through those before it. */
function loadRoot(files) {
  // A wide window only shows the panel, and the same page in the panel's phone.
  if (innerWidth >= 900 && parent === window) return;
  const file = files[new URLSearchParams(location.search).get('app') ?? 'storefront'];
  // Written, not appended: only so it runs in its turn, after the bundler's loader and before the page's own script.
  if (file) document.write(`<script defer src="${file}"></${'script'}>`);
}

/** Runs in the page at a root's end: the loader needn't fetch what has come with it. */
function noteLoaded(paths) {
  for (const path of paths) globalThis.__expo_chunk_completion__.add(new URL(path, document.baseURI).href);
}

function quickenStart(folder) {
  const write = (path, script) => {
    // Chromium compiles all functions of such a file as it arrives, off the main thread, not at their first call.
    writeFileSync(join(folder, path), `//# allFunctionsCalledOnLoad\n${script}`);
  };
  const scripts = new Map();
  for (const name of readdirSync(join(folder, SCRIPTS))) {
    const path = `/${SCRIPTS}/${name}`;
    scripts.set(path, readFileSync(join(folder, path), 'utf8'));
    write(path, scripts.get(path));
  }

  // Whoever imports a file lists it first, then those that it shares with others. Asked for one by one, dozens of
  // small files would hold up a start.
  const code = [...scripts.values()].join('');
  const filesOf = name => JSON.parse(code.match(`\\["/${SCRIPTS}/${name}-[^\\]]+\\]`)?.[0] ?? '[]');
  const roots = Object.entries(ROOT_FILES).map(([root, names]) => {
    const paths = [...new Set(['openPhone', ...names].flatMap(filesOf))];
    const script = `${paths.map(path => scripts.get(path)).join('\n')}\n(${noteLoaded})(${JSON.stringify(paths)})`;
    const path = `/${SCRIPTS}/start-${root}-${createHash('sha1').update(script).digest('hex')}.js`;
    write(path, script);
    return [root, path];
  });

  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [loader] = html.match(/<script src="[^"]*__expo-metro-runtime[^>]*><\/script>/);
  const loadsRoot = `<script>(${loadRoot})(${JSON.stringify(Object.fromEntries(roots))})</script>`;
  writeFileSync(page, html.replace(loader, '').replace('<title>', `${loader}${loadsRoot}<title>`));
}

/** The preview as files; with `measured`, the name of a root, nothing but what that one needs. */
export async function bundleForBrowser(folder = 'preview', measured = '') {
  const code = await run('expo', ['export', '--platform', 'web', '--output-dir', `dist/${folder}`], {
    env: { ...PREVIEW_BUILD, ...(measured && { EXPO_PUBLIC_BENCH: measured }) },
  });
  if (code === 0) quickenStart(join(ROOT, 'dist', folder));
  return code;
}
