const WIDGETS = 500;
const STRETCHES = 5;
const STEP = 800;
/** Measuring wavers; what grows with all that has gone by would be far above this at the end. */
const MOST = 1.3;

/** Repeats the widgets of the real feed under new ids. */
async function lengthenFeed(route) {
  const response = await route.fetch();
  const answer = await response.json();
  const [masthead, ...others] = answer.data.widgets;
  answer.data.widgets = Array.from({ length: WIDGETS }, (_, at) => {
    const widget = at ? others[at % others.length] : masthead;
    return { ...widget, id: `${widget.id}-${at}` };
  });
  await route.fulfill({ response, json: answer });
}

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
export async function scrollLongFeed(openPage, origin) {
  const { page, devtools, close } = await openPage();
  await page.route(/\/api\/v1\/home\?/, lengthenFeed);
  await page.goto(`${origin}/?app=storefront&panel=none&theme=light`, { waitUntil: 'networkidle' });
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

  // The feed of the services is this long, and repeats itself.
  const distance = (WIDGETS / STRETCHES) * 330;
  const stretches = [];
  let before = await measure();
  console.log(`\nScrolling through a feed of ${WIDGETS} widgets`);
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
