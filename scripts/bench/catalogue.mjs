import { openDrawn } from './openDrawn.mjs';
import { scrollDown } from './scroll.mjs';

const STORES = { 20: 'two-drawers', 2000: 'two-thousand-drawers' };
const ROUNDS = 7;
const SLOWDOWN = 4;
/** The limit for the store with the most products, relative to a small one. */
const MOST = 1.3;

const median = numbers => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];
const linkTo = store => JSON.stringify(`brenzo://doriv/store/${store}`);

/**
 * Runs in the page: opens a store from the home. Returns how long it took until its first products were
 * painted.
 */
async function openStore(link) {
  const frame = () => new Promise(resolve => requestAnimationFrame(resolve));
  const isHomeDrawn = () => document.images.length && [...document.images].every(({ complete }) => complete);
  while (!isHomeDrawn()) await frame();
  await new Promise(resolve => setTimeout(resolve, 2000));

  const began = performance.now();
  window.preview.openLink(link);
  while (!document.querySelector('[data-testid="product-large-card"]')) await frame();
  await new Promise(resolve => setTimeout(resolve));
  return performance.now() - began;
}

/** Runs in the page: unfolds all sections, and returns the page's length. */
async function unfoldSections() {
  for (const heading of document.querySelectorAll('[id^="product_category_"][aria-expanded="false"]'))
    heading.click();
  await new Promise(resolve => setTimeout(resolve, 500));
  let page = document.querySelector('[id^="product_category_"]');
  while (page.scrollHeight < 2 * page.clientHeight) page = page.parentElement;
  return page.scrollHeight;
}

/**
 * How long the phone is busy from the first letter to the results, for a search that matches every product.
 */
async function search({ page, devtools }) {
  await page.getByTestId('search-cta').click();
  await page.getByPlaceholder(/^Search /).click();
  await devtools.send('Performance.enable');
  const busy = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration').value * 1000;
  };
  const before = await busy();
  await page.keyboard.type('drawer', { delay: 50 });
  await page.getByTestId('product-search-image').first().waitFor();
  return (await busy()) - before;
}

/**
 * Compares a store with a few products to one with thousands: the time to the first products, and the scroll
 * to the last.
 */
export async function compareCatalogues(openPage, visit, origin) {
  const home = `${origin}/?app=storefront&panel=none&theme=light`;
  const times = {};
  for (let round = 0; round < ROUNDS; round++) {
    for (const [count, store] of Object.entries(STORES)) {
      const expression = `(${openStore})(${linkTo(store)})`;
      times[count] ??= [];
      times[count].push(await visit(home, { before: '', expression, slowdown: SLOWDOWN }));
    }
  }
  const [few, many] = Object.values(times).map(median);
  console.log(
    `\nFrom the home to a store's products, processor slowed ${SLOWDOWN} times, median of ${ROUNDS}`,
  );
  for (const count in times) console.log(`  of ${count.padEnd(6)} ${median(times[count]).toFixed(0)} ms`);
  console.log(`  ratio     ${(many / few).toFixed(2)} (at most ${MOST})`);

  const searches = {};
  for (let round = 0; round < ROUNDS; round++) {
    for (const [count, store] of Object.entries(STORES)) {
      const opened = await openPage();
      await openDrawn(opened.page, home);
      await opened.page.evaluate(`(${openStore})(${linkTo(store)})`);
      searches[count] ??= [];
      searches[count].push(await search(opened));
      await opened.close();
    }
  }
  const [searchFew, searchMany] = Object.values(searches).map(median);
  console.log(`\nSearching a store's products, median of ${ROUNDS}`);
  for (const count in searches)
    console.log(`  of ${count.padEnd(6)} ${median(searches[count]).toFixed(0)} ms busy`);
  console.log(`  ratio     ${(searchMany / searchFew).toFixed(2)} (at most ${MOST})`);

  let isSteady = true;
  for (const [count, store] of Object.entries(STORES)) {
    const opened = await openPage();
    await openDrawn(opened.page, home);
    await opened.page.evaluate(`(${openStore})(${linkTo(store)})`);
    console.log(`\nScrolling through a catalogue of ${count} products`);
    isSteady = (await scrollDown(opened, await opened.page.evaluate(unfoldSections))) && isSteady;
    await opened.close();
  }
  return isSteady && many / few <= MOST && searchMany / searchFew <= MOST;
}
