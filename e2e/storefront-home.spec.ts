import { expect, test } from './journey';

test('the feed goes on where the shopper left it', async ({ page, open, back }) => {
  await open();
  await page.getByText('See More').scrollIntoViewIfNeeded();
  await page.getByText('See More').click();
  const fifth = page.getByRole('button', { name: 'Collection' }).nth(4);
  await fifth.click();
  await expect(page.getByTestId('home-feed')).not.toBeInViewport();
  await back();
  await expect(fifth).toBeInViewport();
});

/** One widget of each type, from the top of the feed to its end. */
const CARDS = [
  'Order in transit',
  'Kiln & Co',
  'Nine sarees a month',
  'Phool Gali',
  'Phulkari jutti',
  'Evening lamp',
  'See all makers',
  'Explore all',
  'The Pickle Jar',
  'House plants',
];

test('each kind of card leads to a page, and back to itself', async ({ page, open, back }) => {
  test.slow();
  await open();
  const feed = page.getByTestId('home-feed');
  await feed.hover();
  for (const text of CARDS) {
    const card = feed.getByText(text).last();
    await expect(async () => {
      if (await card.isVisible()) await card.scrollIntoViewIfNeeded();
      else await page.mouse.wheel(0, 500);
      await expect(card).toBeInViewport({ ratio: 0.9, timeout: 300 });
    }).toPass();
    // Forced, as strips that scroll by themselves never stand still.
    await card.click({ force: true });
    await expect(feed, text).not.toBeInViewport();
    await back();
    await expect(card).toBeInViewport();
  }
});

test('a pull at the top brings a new feed', async ({ page, open }) => {
  await open();
  await expect(page.getByText('Your orders')).toBeVisible();
  const asked = page.waitForRequest(/\/api\/v1\/home\?/);

  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 200, y }] : [] });
  await touch('touchStart', 300);
  for (let y = 320; y <= 460; y += 20) await touch('touchMove', y);
  await touch('touchEnd');

  await asked;
  await expect(page.getByText('Your orders')).toBeVisible();
});
