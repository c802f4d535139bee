import { openDrawn } from './openDrawn.mjs';
import { scrollDown } from './scroll.mjs';

/** The number of messages → the store in Nandini's conversation. */
const TALKS = { 50: '1908', 10000: '1907' };
const ROUNDS = 7;
const SLOWDOWN = 4;
/** The limit for the longest conversation, relative to a short one. */
const MOST = 1.3;
/** In pixels, about 3,500 messages. */
const WAY_BACK = 250_000;

const median = numbers => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

/**
 * Runs in the page: opens a conversation from the home. Returns how long it took until its newest message was
 * painted.
 */
async function openTalk({ store, count }) {
  const frame = () => new Promise(resolve => requestAnimationFrame(resolve));
  const isHomeDrawn = () => document.images.length && [...document.images].every(({ complete }) => complete);
  while (!isHomeDrawn()) await frame();
  // By then the chat has started.
  await new Promise(resolve => setTimeout(resolve, 6000));

  const began = performance.now();
  window.preview.openLink(`brenzo://doriv/chat/${store}`);
  const newest = `Drawer ${count} of ${count}`;
  while (!document.getElementById('root').textContent.includes(newest)) await frame();
  await new Promise(resolve => setTimeout(resolve));
  return performance.now() - began;
}

/** Compares a short conversation to a long one: the time to its newest message, and the scroll back. */
export async function compareTalks(openPage, visit, origin) {
  const home = `${origin}/?app=storefront&panel=none&theme=light&user=nandini`;
  const times = {};
  for (let round = 0; round < ROUNDS; round++) {
    for (const [count, store] of Object.entries(TALKS)) {
      const expression = `(${openTalk})(${JSON.stringify({ store, count })})`;
      times[count] ??= [];
      times[count].push(await visit(home, { before: '', expression, slowdown: SLOWDOWN }));
    }
  }
  const [short, long] = Object.values(times).map(median);
  console.log(`\nFrom the home to a talk, processor slowed ${SLOWDOWN} times, median of ${ROUNDS}`);
  for (const count in times)
    console.log(`  of ${count.padEnd(6)} messages ${median(times[count]).toFixed(0)} ms`);
  console.log(`  ratio     ${(long / short).toFixed(2)} (at most ${MOST})`);

  const opened = await openPage();
  await openDrawn(opened.page, home);
  const [count, store] = Object.entries(TALKS).at(-1);
  await opened.page.evaluate(openTalk, { store, count });
  // The next page loads by itself, and makes the conversation longer than the screen.
  await opened.page.waitForTimeout(2000);
  console.log(`\nScrolling back through a talk of ${count} messages`);
  const isSteady = await scrollDown(opened, WAY_BACK);
  await opened.close();
  return isSteady && long / short <= MOST;
}
