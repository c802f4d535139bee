import { openDrawn } from './openDrawn.mjs';

const WIDGETS = 500;
const STRETCHES = 5;
const STEP = 800;
/** Measuring wavers; what grows with all that has gone by would be far above this at the end. */
const MOST = 1.3;

/** Repeats the widgets of the real feed under new ids. */
async function lengthenStorefront(route) {
  const response = await route.fetch();
  const answer = await response.json();
  const [masthead, ...others] = answer.data.widgets;
  answer.data.widgets = Array.from({ length: WIDGETS }, (_, at) => {
    const widget = at ? others[at % others.length] : masthead;
    return { ...widget, id: `${widget.id}-${at}` };
  });
  await route.fulfill({ response, json: answer });
}

/** The restaurants below the home's own widgets are what goes on and on. */
async function lengthenDiningOut(route) {
  if (route.request().postDataJSON()?.operationName !== 'homeListing') return route.continue();
  const response = await route.fetch();
  const answer = await response.json();
  const { homeListing } = answer.data;
  const [heading, filters, ...others] = homeListing.data;
  const rows = Array.from({ length: WIDGETS }, (_, at) => others[at % others.length]);
  homeListing.data = [heading, filters, ...rows];
  homeListing.pageOffset = null;
  await route.fulfill({ response, json: answer });
}

/** How each feed is made long, and how high its widgets are on average. */
const FEEDS = {
  storefront: { request: /\/api\/v1\/home\?/, lengthen: lengthenStorefront, height: 330 },
  fervola: { request: '**/graphql', lengthen: lengthenDiningOut, height: 380 },
};

/** Runs in the page: scrolls the feed on by `distance`, a step for every two frames; tells where it stands. */
async function scrollOn({ distance, step }) {
  const feed = [...document.querySelectorAll('#root *')].find(
    ({ scrollHeight, clientHeight }) => clientHeight > innerHeight / 2 && scrollHeight > 2 * clientHeight,
  );
  const frame = () => new Promise(resolve => requestAnimationFrame(resolve));
  for (let gone = 0; gone < distance; gone += step) {
    feed.scrollTop += step;
    await frame();
    await frame();
    // The next rows are drawn in the time between.
    await new Promise(resolve => setTimeout(resolve, 60));
  }
  return feed.scrollTop;
}

/** Scrolls through a long feed: no stretch may cost more than the ones before it. */
export async function scrollLongFeed(openPage, origin, app) {
  const { request, lengthen, height } = FEEDS[app];
  const { page, devtools, close } = await openPage();
  await page.route(request, lengthen);
  await openDrawn(page, `${origin}/?app=${app}&panel=none&theme=light`);
  await devtools.send('Performance.enable');

  const measure = async () => {
    await devtools.send('HeapProfiler.collectGarbage');
    const { metrics } = await devtools.send('Performance.getMetrics');
    const read = name => metrics.find(metric => metric.name === name).value;
    return {
      busy: read('TaskDuration') * 1000,
      heap: read('JSHeapUsedSize') / 2 ** 20,
      nodes: read('Nodes'),
    };
  };

  const distance = (WIDGETS / STRETCHES) * height;
  const stretches = [];
  let before = await measure();
  console.log(`\nScrolling through a feed of ${WIDGETS} widgets, ${app}`);
  for (let at = 1; at <= STRETCHES; at++) {
    const position = await page.evaluate(scrollOn, { distance, step: STEP });
    const now = await measure();
    stretches.push({ busy: now.busy - before.busy, heap: now.heap, nodes: now.nodes });
    const { busy, heap, nodes } = stretches.at(-1);
    console.log(
      `  to ${String(Math.round(position)).padStart(6)} px  ${busy.toFixed(0)} ms busy, ${heap.toFixed(0)} MB, ${nodes} nodes`,
    );
    before = now;
  }
  await close();

  const [first, last] = [stretches[0], stretches.at(-1)];
  const growth = Math.max(...Object.keys(first).map(name => last[name] / first[name]));
  console.log(`  growth   ${growth.toFixed(2)} (at most ${MOST})`);
  return growth <= MOST;
}
