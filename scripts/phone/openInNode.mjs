import { readFileSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import vm from 'node:vm';

const PHONE = new URL('phone.js', import.meta.url);
/** In ms, for a busy machine; a start takes a second. */
const LONGEST = 30_000;
/** In ms: before it could be read, a button that acts at once takes no press. */
const READING = 1100;

let errors = [];
process.on('unhandledRejection', error => errors.push(`rejected: ${error?.stack ?? error}`));

/**
 * Opens a root on the simulated phone until all texts are drawn, and then those that follow each press. Returns
 * the missing texts and failures, and the answers. `below` is open before, and ends once the root is drawn.
 */
export async function openInNode(bundle, { root, props, texts, presses = {}, below }) {
  errors = [];
  let screen = { texts: [] };
  let isOver = false;
  let front = 1;
  const answers = {};
  const phone = vm.createContext(vm.constants.DONT_CONTEXTIFY);
  vm.runInContext(readFileSync(PHONE, 'utf8'), phone, { filename: 'phone.js' });
  // The phone's engine has these functions, too.
  Object.assign(phone, { atob, btoa });
  const open = phone.preparePhone({
    later: (callback, delay) => Number(setTimeout(() => isOver || callback(), delay)),
    never: clearTimeout,
    now: () => performance.now(),
    ask: async ({ method, url, headers, body, key }, reply) => {
      const response = await fetch(url, { method, headers, body });
      const type = response.headers.get('content-type') ?? '';
      const answer = { status: response.status, type, text: await response.text() };
      if (isOver) return;
      answers[key] = [...(answers[key] ?? []), answer];
      reply(answer);
    },
    log: text => errors.push(text),
    commit: drawn => {
      if (drawn.rootTag === front) screen = drawn;
    },
  });

  let wanted = texts;
  const missing = () => wanted.filter(text => !screen.texts.includes(text));
  const untilDrawn = async () => {
    const began = performance.now();
    while (missing().length && !errors.length && performance.now() - began < LONGEST) await wait(20);
  };
  new vm.Script(bundle, { filename: 'index.js' }).runInContext(phone);
  if (below) {
    wanted = below.texts;
    open(below.root, below.props);
    await untilDrawn();
    wanted = texts;
    front = 11;
    screen = { texts: [] };
  }
  open(root, props, front);
  await untilDrawn();
  // React Native ends an older root only once the newer one stands.
  if (below) phone.RN$stopSurface(1);
  for (const [name, next] of Object.entries(presses)) {
    if (missing().length) break;
    await wait(READING);
    screen.press(name);
    wanted = next;
    // The app first has to react, as what follows may be drawn already.
    await wait(200);
    await untilDrawn();
  }
  // Waits a moment, as the app may still fail after drawing.
  await wait(1000);
  isOver = true;
  return { missing: missing(), errors, shown: screen.texts, answers };
}
