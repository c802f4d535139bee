import type { Page } from 'playwright/test';
import { expect, test } from './journey';

const STORE = 'brenzo://doriv/store/kiln-and-co';

type Point = readonly [x: number, y: number];

/** A finger on the screen, by the browser's own touch events. */
async function fingerOn(page: Page) {
  const session = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', at?: Point, time = Date.now()) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: at ? [{ x: at[0], y: at[1] }] : [],
      timestamp: time / 1000,
    });
  return {
    down: (at: Point) => send('touchStart', at),
    up: () => send('touchEnd'),
    async swipe([x, y]: Point, [toX, toY]: Point, ms = 120) {
      // Events with their own times, as on a busy machine any swipe would be slow.
      const begun = Date.now();
      await send('touchStart', [x, y], begun);
      for (let step = 0.125; step <= 1; step += 0.125) {
        await page.waitForTimeout(ms / 8);
        await send('touchMove', [x + step * (toX - x), y + step * (toY - y)], begun + step * ms);
      }
      await send('touchEnd', undefined, begun + ms);
    },
  };
}

const viewer = (page: Page) => page.getByRole('dialog');

async function openStories(page: Page) {
  const name = 'New in';
  await page.getByRole('button', { name, exact: true }).first().tap();
  // The stories' title shows first, and then fades out.
  await expect(viewer(page).getByText(name, { exact: true })).toBeVisible();
  await expect(viewer(page).getByText(name, { exact: true })).toBeHidden();
}

test('a story leads to its product, and is there again after it', async ({ page, open, back }) => {
  await open(STORE);
  await openStories(page);
  const finger = await fingerOn(page);
  await finger.down([300, 300]);
  await finger.up();
  await expect(viewer(page).getByText('Long afternoon teapot')).toBeVisible();

  await viewer(page).getByText('See Product').tap();
  await expect(page.getByRole('heading', { name: 'Long afternoon teapot' })).toBeVisible();
  await expect(viewer(page)).not.toBeInViewport();
  await back();
  await expect(viewer(page).getByText('Long afternoon teapot')).toBeInViewport();
});

test('stories follow the finger', async ({ page, open }) => {
  await open(STORE);
  await openStories(page);
  const finger = await fingerOn(page);

  // Holds longer than a story lasts.
  await finger.down([300, 300]);
  await page.waitForTimeout(9000);
  await finger.up();
  await expect(viewer(page).getByText('Desert Dusk mug')).toBeInViewport();

  // The swipe is too short and too slow.
  await finger.swipe([250, 300], [210, 300]);
  await finger.swipe([200, 250], [200, 310], 900);
  await expect(viewer(page).getByText('Desert Dusk mug')).toBeInViewport();

  await finger.swipe([300, 300], [150, 300]);
  await expect(viewer(page).getByText('Behind the scenes')).toBeInViewport();
  await expect(viewer(page).getByText('Behind the scenes')).toBeHidden();
  await finger.swipe([200, 250], [200, 450]);
  await expect(viewer(page)).toBeHidden();
});

test('stories close by the back key, a swipe up and their cross', async ({ page, open, back }) => {
  await open(STORE);
  const finger = await fingerOn(page);
  for (const leave of [
    back,
    () => finger.swipe([200, 500], [200, 250]),
    () => viewer(page).getByRole('button', { name: 'Cancel' }).first().tap(),
  ]) {
    await openStories(page);
    await leave();
    await expect(viewer(page)).toBeHidden();
    await expect(page.getByRole('heading', { name: 'Kiln & Co' })).toBeVisible();
  }
});

test('a shared story opens by its link, and makes way for another one', async ({ page, open, follow }) => {
  await open('https://kiln-and-co.doriv.example?story_id=1001-sb1');
  await expect(viewer(page).getByText('Behind the scenes')).toBeInViewport();
  await follow('brenzo://doriv/account/followed-stores');
  await expect(viewer(page)).not.toBeInViewport();
});
