import { bundleForPhone } from '../phone/bundle.mjs';
import { openInNode } from '../phone/openInNode.mjs';
import { makeOlder, openOnHermes } from '../phone/openOnHermes.mjs';
import { HOMES } from '../phone/starts.mjs';

const ROUNDS = 25;
const COUNTED = 10;
/** The limit for each app's home, relative to a bare root. */
const MOST = { Doriv: 9, Fervola: 12 };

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

  const times = Object.fromEntries(Object.keys(starts).map(root => [root, []]));
  for (let round = 0; round < ROUNDS; round++) {
    for (const [root, open] of Object.entries(starts)) times[root].push(open());
  }
  // Only the fastest starts count, as other work on the machine slows the rest.
  const typical = root => {
    const fastest = times[root].sort((a, b) => a - b).slice(0, COUNTED);
    return fastest.reduce((sum, time) => sum + time, 0) / COUNTED;
  };
  const bare = typical('Bare');
  console.log(
    `\nFrom the bundle's first line to a home's first screenful, the fastest ${COUNTED} of ${ROUNDS} starts on Hermes`,
  );
  console.log(`  a bare root  ${bare.toFixed(1)} ms`);
  return Object.entries(MOST)
    .map(([root, most]) => {
      const time = typical(root);
      const ratio = time / bare;
      console.log(`  ${root.padEnd(12)} ${time.toFixed(1)} ms, ratio ${ratio.toFixed(1)} (at most ${most})`);
      return ratio <= most;
    })
    .every(Boolean);
}
