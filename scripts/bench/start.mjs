import { bundleForPhone } from '../phone/bundle.mjs';
import { openInNode } from '../phone/openInNode.mjs';
import { makeOlder, openOnHermes } from '../phone/openOnHermes.mjs';
import { HOMES } from '../phone/starts.mjs';

const ROUNDS = 25;
/** The limit for each app's home, relative to a bare root. */
const MOST = { Doriv: 4, Fervola: 5.4 };

/** Compares the JavaScript of a start on the phone's engine to a bare root that draws the same texts. */
export async function compareStarts() {
  const bundle = await bundleForPhone('scripts/phone/bench.tsx');
  const older = makeOlder(bundle);
  const starts = {};
  for (const home of HOMES) {
    const { answers, shown } = await openInNode(bundle, home);
    starts[home.root] = openOnHermes(older, home, answers);
    starts.Bare ??= openOnHermes(older, { root: 'Bare', props: { texts: shown }, texts: shown }, {});
  }

  // Takes the fastest run, as other work on the machine only slows a start.
  const fastest = {};
  for (let round = 0; round < ROUNDS; round++) {
    for (const [root, open] of Object.entries(starts))
      fastest[root] = Math.min(fastest[root] ?? Infinity, open());
  }
  console.log(
    `\nFrom the bundle's first line to a home's first screenful, fastest of ${ROUNDS} starts on Hermes`,
  );
  console.log(`  a bare root  ${fastest.Bare} ms`);
  return Object.entries(MOST)
    .map(([root, most]) => {
      const ratio = fastest[root] / fastest.Bare;
      console.log(`  ${root.padEnd(12)} ${fastest[root]} ms, ratio ${ratio.toFixed(1)} (at most ${most})`);
      return ratio <= most;
    })
    .every(Boolean);
}
