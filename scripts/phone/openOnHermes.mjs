import { execFileSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { transformSync } from '@babel/core';
import { ROOT } from '../processes.mjs';

const PROGRAMS = { linux: 'linux64-bin/hermes', darwin: 'osx-bin/hermes', win32: 'win64-bin/hermes.exe' };
const HERMES = join(ROOT, 'node_modules/hermes-engine-cli', PROGRAMS[process.platform]);
const RUN = '-Xes6-promise -Xes6-proxy -Xmicrotask-queue -gc-alloc-young=0 -gc-init-heap=32M'.split(' ');

const read = name => readFileSync(new URL(name, import.meta.url), 'utf8');

/**
 * Converts the bundle for the last Hermes that exists as a program. It is older than the phone's, without
 * classes, async functions and block scopes.
 */
export function makeOlder(bundle) {
  const newer = ['class-properties', 'private-methods', 'classes', 'async-to-generator', 'block-scoping'];
  const { code } = transformSync(bundle, {
    configFile: false,
    sourceType: 'script',
    compact: false,
    plugins: newer.map(name => `@babel/plugin-transform-${name}`),
  });
  // It also lacks Unicode classes in patterns, which no start needs.
  return code.replace(/\\p\{[\w=]+\}/g, 'x');
}

/**
 * Compiles a program that opens a root. Returns a function that runs it once and returns the time until all
 * texts are drawn.
 */
export function openOnHermes(bundle, { root, props, texts }, answers) {
  const file = join(ROOT, 'dist/phone', root);
  writeFileSync(
    `${file}.js`,
    `${read('hermes.js')}${read('phone.js')}
var openRoot = preparePhone(prepareHermes(${JSON.stringify(texts)}, ${JSON.stringify(answers)}));
${bundle}
openRoot(${JSON.stringify(root)}, ${JSON.stringify(props)});`,
  );
  execFileSync(HERMES, ['-O', '-w', '-emit-binary', '-out', `${file}.hbc`, `${file}.js`]);
  return () => {
    const { ms, errors } = JSON.parse(execFileSync(HERMES, [...RUN, `${file}.hbc`], { encoding: 'utf8' }));
    if (ms === undefined) throw new Error(`${root} wasn't drawn: ${errors.join('\n')}`);
    return ms;
  };
}
