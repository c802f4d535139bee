import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT, run } from './processes.mjs';
import { PREVIEW_BUILD } from './settings.mjs';

const SCRIPTS = '/_expo/static/js/web';
/** The files that each root loads first, step by step, by its name in the page's address. */
const ROOT_FILES = {
  storefront: ['App', 'NavigationRoutes'],
  fervola: ['FervolaApp', 'Screens', 'HomeScreen'],
  gallery: ['Gallery'],
};
/** In bytes. Files of similar size are compiled in parallel. */
const PIECE = 300_000;

/** Runs in the page: fetches and compiles the root's code while the browser runs the page's first scripts. */
function fetchRoot(first, roots) {
  // A wide window only shows the panel, whose phone opens the page again.
  if (innerWidth >= 900 && parent === window) return;
  const steps = roots[new URLSearchParams(location.search).get('app') ?? 'storefront'] ?? [];
  for (const href of [first, ...steps.map(({ pieces }) => pieces)].flat())
    document.head.append(
      Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }),
    );

  // The bundler's loader exists once the page's first scripts have run.
  addEventListener('DOMContentLoaded', () => {
    const load = __loadBundleAsync;
    const arrivals = new Map();
    for (const { files, pieces } of steps) {
      const arrival = load(pieces).then(
        () => {
          for (const file of files) __expo_chunk_completion__.add(new URL(file, document.baseURI).href);
        },
        // If that fails, each file is loaded separately when it is needed.
        () => {},
      );
      for (const file of files) arrivals.set(file, arrival);
    }
    globalThis.__loadBundleAsync = Object.assign(
      paths =>
        Promise.all(
          [paths].flat().map(async path => {
            await arrivals.get(path);
            await load([path]);
          }),
        ),
      load,
    );
  });
}

/** Matches the last line of each file, which tells the loader that the file has run completely. */
const isNote = line => line.includes('__expo_chunk_completion__') && !line.startsWith('__d(');

/** Joins the modules into a few files, as each of the bundler's many small ones slows the start. */
function joinFiles(folder, root, files) {
  const lines = files.flatMap(file =>
    readFileSync(join(folder, file), 'utf8')
      .trimEnd()
      .split(/\n(?=__d\(|\(function)/),
  );
  const note = lines.find(isNote);
  const modules = lines.filter(line => !isNote(line));
  const size = modules.join('').length;
  const most = size / Math.ceil(size / PIECE);
  const pieces = [''];
  for (const module of modules) {
    if (pieces.at(-1).length > most) pieces.push('');
    pieces.push(`${pieces.pop()}${module}\n`);
  }
  return pieces.map(piece => {
    const path = `${SCRIPTS}/start-${root}-${createHash('sha1').update(piece).digest('hex')}.js`;
    writeFileSync(join(folder, path), `${piece}${note}`);
    return path;
  });
}

function quickenStart(folder) {
  const names = readdirSync(join(folder, SCRIPTS));
  const code = names.map(name => readFileSync(join(folder, SCRIPTS, name), 'utf8')).join('');
  // An import lists the file itself first, then those that it shares with others.
  const filesOf = name => JSON.parse(code.match(`\\["${SCRIPTS}/${name}-[^\\]]+\\]`)?.[0] ?? '[]');
  const first = filesOf('openPhone');
  const roots = Object.entries(ROOT_FILES).map(([root, starts]) => {
    const known = new Set(first);
    const steps = starts.map(filesOf).map(files => files.filter(file => !known.has(file) && known.add(file)));
    return [
      root,
      steps.filter(files => files.length).map(files => ({ files, pieces: joinFiles(folder, root, files) })),
    ];
  });

  // For such a file Chromium compiles all functions while it loads, off the main thread, instead of at their
  // first call.
  for (const name of readdirSync(join(folder, SCRIPTS))) {
    const path = join(folder, SCRIPTS, name);
    writeFileSync(path, `//# allFunctionsCalledOnLoad\n${readFileSync(path, 'utf8')}`);
  }

  const page = join(folder, 'index.html');
  const script = `<script>(${fetchRoot})(${JSON.stringify(first)}, ${JSON.stringify(Object.fromEntries(roots))})</script>`;
  writeFileSync(page, readFileSync(page, 'utf8').replace('<title>', `${script}<title>`));
}

/** Builds the preview as static files. */
export async function bundleForBrowser(folder = 'preview') {
  const code = await run('expo', ['export', '--platform', 'web', '--output-dir', `dist/${folder}`], {
    env: PREVIEW_BUILD,
  });
  if (code === 0) quickenStart(join(ROOT, 'dist', folder));
  return code;
}
