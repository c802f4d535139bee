import { openDrawn } from './openDrawn.mjs';

const ROUNDS = 15;
/** How much longer each app's home may take than the bare page. */
const MOST = { storefront: 1.4, fervola: 1.5 };
const SLOWDOWN = 4;

const median = numbers => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

/** Runs in the page: the texts, pictures and drawings that can be seen, with their places and looks. */
function readScreen() {
  const isSeen = ({ top, bottom, left, right, width, height }) =>
    width > 0 && height > 0 && top < innerHeight && bottom > 0 && left < innerWidth && right > 0;
  const placeOf = ({ left, top, width, height }) => ({ left, top, width, height });

  const texts = [];
  const walker = document.createTreeWalker(document.getElementById('root'), NodeFilter.SHOW_TEXT);
  for (let node = walker.nextNode(); node; node = walker.nextNode()) {
    const range = document.createRange();
    range.selectNodeContents(node);
    const place = range.getBoundingClientRect();
    if (!node.data.trim() || !isSeen(place)) continue;
    const computed = getComputedStyle(node.parentElement);
    const style = {};
    for (const name of ['color', 'fontFamily', 'fontWeight', 'textTransform']) style[name] = computed[name];
    for (const name of ['fontSize', 'lineHeight', 'letterSpacing'])
      style[name] = Number.parseFloat(computed[name]) || undefined;
    texts.push({ text: node.data, place: { left: place.left, top: place.top }, style });
  }
  const pictures = [...document.images]
    .filter(image => image.complete && image.naturalWidth && isSeen(image.getBoundingClientRect()))
    .map(image => ({ uri: image.src, place: placeOf(image.getBoundingClientRect()), style: {} }));
  const drawings = [...document.querySelectorAll('#root svg')]
    .filter(drawing => isSeen(drawing.getBoundingClientRect()))
    .map(drawing => ({
      viewBox: drawing.getAttribute('viewBox'),
      fill: drawing.getAttribute('fill'),
      shapes: drawing.innerHTML,
      place: placeOf(drawing.getBoundingClientRect()),
    }));
  return { texts, pictures, drawings };
}

/** Runs in the page: notes when all that is expected has been drawn. */
function watchScreen(content) {
  const { texts, pictures } = content;
  window.bareContent = content;
  let missing = texts.map(({ text }) => text);
  window.drawnAt = new Promise(resolve => {
    const look = () => {
      const shown = document.getElementById('root')?.textContent ?? '';
      missing = missing.filter(text => !shown.includes(text));
      const loaded = new Set([...document.images].filter(({ complete }) => complete).map(({ src }) => src));
      const isDrawn = missing.length === 0 && pictures.every(({ uri }) => loaded.has(uri));
      // This frame shows it, once it is painted.
      if (isDrawn) setTimeout(() => resolve(performance.now()));
      else requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  });
}

/** What stands in the first screenful at every start. */
async function readFirstScreen(openPage, address) {
  const starts = [];
  for (let start = 0; start < 2; start++) {
    const { page, close } = await openPage();
    await page.addInitScript(KNOW_APP);
    await openDrawn(page, address);
    starts.push(await page.evaluate(readScreen));
    await close();
  }
  const [{ texts, pictures, drawings }, other] = starts;
  return {
    drawings,
    texts: texts.filter(({ text }) => other.texts.some(same => same.text === text)),
    pictures: pictures.filter(({ uri }) => other.pictures.some(same => same.uri === uri)),
  };
}

/** A shopper who knows the app: no tip for beginners comes up in between. */
const KNOW_APP = `localStorage.setItem('@doriv_counters', '{"navbar-icon-tooltip":3}')`;

/** An app's home against a page that draws the same without any code of ours, in turns. */
export async function compareStart(openPage, visit, origin, app) {
  const home = `${origin}/?app=${app}&panel=none&theme=light`;
  const bare = `${origin}/?app=bare&panel=none&theme=light`;
  const content = await readFirstScreen(openPage, home);
  const { texts, pictures, drawings } = content;
  console.log(
    `\nFirst screenful, ${app}: ${texts.length} texts, ${pictures.length} pictures, ${drawings.length} drawings`,
  );

  console.log(
    `from the address to the painted frame, processor slowed ${SLOWDOWN} times, median of ${ROUNDS} starts`,
  );

  const timing = {
    before: `${KNOW_APP}; (${watchScreen})(${JSON.stringify(content)})`,
    expression: 'drawnAt',
    slowdown: SLOWDOWN,
  };
  const times = { home: [], bare: [] };
  for (let round = 0; round < ROUNDS; round++) {
    times.home.push(await visit(home, timing));
    times.bare.push(await visit(bare, timing));
  }
  const ratio = median(times.home) / median(times.bare);
  console.log(`  the home    ${median(times.home).toFixed(0)} ms`);
  console.log(`  bare page   ${median(times.bare).toFixed(0)} ms`);
  console.log(`  ratio       ${ratio.toFixed(2)} (at most ${MOST[app]})`);
  return ratio <= MOST[app];
}
