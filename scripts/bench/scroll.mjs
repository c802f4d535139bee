const STRETCHES = 5;
const STEP = 800;
/**
 * Above the noise of measurements; a cost that grows with the scrolled distance would be far higher at the
 * end.
 */
const MOST = 1.3;

/**
 * Runs in the page: scrolls the front list by `distance`, one step every two frames. Returns its position.
 */
async function scrollOn({ distance, step }) {
  let list = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
  while (list.clientHeight < innerHeight / 2 || list.scrollHeight < 2 * list.clientHeight)
    list = list.parentElement;
  const frame = () => new Promise(resolve => requestAnimationFrame(resolve));
  const end = list.scrollTop + distance;
  let movedAt = performance.now();
  // The scroll may have to wait for the next page.
  while (list.scrollTop < end && performance.now() - movedAt < 3000) {
    const before = list.scrollTop;
    list.scrollTop += step;
    if (list.scrollTop > before) movedAt = performance.now();
    await frame();
    await frame();
    // Leaves time to draw the next rows.
    await new Promise(resolve => setTimeout(resolve, 60));
  }
  return list.scrollTop;
}

/** Scrolls down a long list: no part may take longer than those before it. */
export async function scrollDown({ page, devtools }, length) {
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

  const stretches = [];
  let before = await measure();
  for (let at = 1; at <= STRETCHES; at++) {
    const position = await page.evaluate(scrollOn, { distance: length / STRETCHES, step: STEP });
    const now = await measure();
    stretches.push({ busy: now.busy - before.busy, heap: now.heap, nodes: now.nodes });
    const { busy, heap, nodes } = stretches.at(-1);
    console.log(
      `  to ${String(Math.round(position)).padStart(6)} px  ${busy.toFixed(0)} ms busy, ${heap.toFixed(0)} MB, ${nodes} nodes`,
    );
    before = now;
  }

  const [first, last] = [stretches[0], stretches.at(-1)];
  const growth = Math.max(...Object.keys(first).map(name => last[name] / first[name]));
  console.log(`  growth   ${growth.toFixed(2)} (at most ${MOST})`);
  return growth <= MOST;
}
