// Uses its own world, as it switches the network off.
const STORE =
  '/?app=storefront&panel=none&theme=light&world=presses&url=brenzo://doriv/store/the-leaky-basket';
const PRESSES = 15;
const SLOWDOWN = 4;
/** The limit from a press to the painted number, in ms. */
const MOST = 100;

/**
 * Runs in the page: adds a product to the cart, then presses plus and minus. Returns how long each number
 * took to show.
 */
async function pressSteps(presses) {
  const frame = () => new Promise(resolve => requestAnimationFrame(resolve));
  const wait = delay => new Promise(resolve => setTimeout(resolve, delay));
  const found = async find => {
    while (!find()) await frame();
    return find();
  };
  const button = text => [...document.querySelectorAll('button')].find(one => one.textContent === text);
  const step = label => document.querySelector(`[aria-label="${label}"]`);

  const add = await found(() => button('Add to cart'));
  await wait(3000);
  // Offline, as the number must not wait for an answer.
  window.preview.network('off');
  add.click();
  const stepper = (await found(() => step('Add'))).parentElement.parentElement;
  const times = [];
  for (let press = 0; press < presses; press++) {
    await wait(200);
    const before = stepper.textContent;
    const began = performance.now();
    step(press % 2 ? 'Remove' : 'Add').click();
    while (stepper.textContent === before) await frame();
    // Waits until this frame has been painted.
    await wait(0);
    times.push(performance.now() - began);
  }
  return times;
}

/** Measures the time from a press on plus or minus to the new number, without a network. */
export async function pressCount(visit, origin) {
  const expression = `(${pressSteps})(${PRESSES})`;
  const times = await visit(origin + STORE, { before: '', expression, slowdown: SLOWDOWN });
  const median = times.toSorted((a, b) => a - b)[Math.floor(times.length / 2)];
  console.log(`\nPlus and minus on a product, processor slowed ${SLOWDOWN} times, median of ${PRESSES}`);
  console.log(`  to the new count ${median.toFixed(0)} ms (at most ${MOST})`);
  return median <= MOST;
}
