import type { Page } from 'playwright/test';

const PAUSE_MS = 200;

/**
 * Has a journey press again where the app refused a press, as it presses sooner than anyone reads.
 * `page.mouse` presses once, whatever comes of it.
 */
export async function pressAgain(page: Page) {
  await page.addInitScript(watchPresses);
  const wasRefused = () =>
    page.evaluate(() => 'wasRefused' in window && window.wasRefused).catch(() => false);
  // Playwright's locators press by it, too.
  const frame = page.mainFrame();
  for (const kind of ['click', 'dblclick'] as const) {
    const press = frame[kind].bind(frame);
    frame[kind] = async (...target) => {
      await press(...target);
      while (!target[1]?.trial && (await wasRefused())) {
        await page.waitForTimeout(PAUSE_MS);
        await press(...target);
      }
    };
  }
}

/** Runs in the page: a refused press reaches the window, but nothing in it. Of a double press one has to count. */
function watchPresses() {
  const note = (wasRefused: boolean) => Object.assign(window, { wasRefused });
  window.addEventListener('mousedown', ({ detail }) => detail === 1 && note(false), true);
  window.addEventListener('click', ({ detail }) => detail === 1 && note(true), true);
  document.addEventListener('click', () => note(false), true);
}
