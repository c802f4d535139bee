import { expect, test } from './journey';

test.use({ app: 'fervola' });

/** The links, each with a text that its page shows to everybody. */
const PAGES = {
  onboarding: 'Explore restaurants',
  'details/410021': 'View gallery',
  'gallery/410021': 'View Menu',
  'dealcatalog/410021': 'Dining Vouchers',
  'collectiondetails/80402': 'Kasoori Rasoi',
  explore: 'Popular cuisines',
  'search/LISTING': 'Popular cuisines',
  'exploration/cuisine/Pizza': 'Nonna on 12th',
  'exploration/cuisine/Martian': 'Please try another search',
  'buydeal?restaurantId=410021&ticketId=410021-cover&dealCategory=Pre-Book': 'Number of guests',
  'events?restaurantId=410021&ticketId=410021-live': 'Seat map',
  paybilllanding: 'Search for the restaurant',
  'pay/410021/1200': 'You pay',
  'cart?restaurantID=410021&totalBillAmount=1200&cartType=FERVOLA': 'You pay',
  bookings: 'Your bookings',
  // These belong to one diner, so others get an error.
  'payment/1': 'Something went wrong',
  'deal-detail/1': 'Something went wrong',
  'buydealreview/': 'Something went wrong',
};

for (const [who, user, isOnline] of [
  ['a diner', 'meera', true],
  ['a guest', 'guest', true],
  ['a diner without network', 'meera', false],
] as const) {
  test(`each link leads ${who} to a page and back`, async ({ page, open, follow, back }) => {
    test.slow();
    const crashes: Error[] = [];
    page.on('pageerror', crash => crashes.push(crash));
    await open('dovezuzavozo://home', { user });
    const home = page.getByTestId('searchBarTestID').first();
    await expect(home).toBeVisible();
    if (!isOnline) await page.evaluate(() => window.preview?.network('off'));

    for (const [path, sight] of Object.entries(PAGES)) {
      // Offline, the onboarding still leads home.
      if (!isOnline && path === 'onboarding') continue;
      await follow(`dovezuzavozo://${path}`);
      const shown = page
        .getByText(isOnline ? sight : 'No Internet', { exact: true })
        .filter({ visible: true });
      await expect.soft(shown.last(), path).toBeInViewport();
      await back();
      await expect(home, `back from ${path}`).toBeInViewport();
    }
    expect(crashes).toEqual([]);
  });
}

test('keeps clear of the bars that the phone draws over the app', async ({ page, open, follow }) => {
  const [top, bottom] = [50, 48];
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setSafeAreaInsetsOverride', { insets: { top, bottom } });
  await open('dovezuzavozo://home');
  const placeOf = async (text: string | RegExp) => {
    const line = page.getByText(text).filter({ visible: true }).last();
    await expect(line).toBeInViewport();
    return (await line.boundingBox()) ?? { y: Number.NaN, height: 0 };
  };

  await expect(page.getByTestId('searchBarTestID').first()).toBeVisible();
  await follow('dovezuzavozo://dealcatalog/410021');
  expect((await placeOf('Dining Vouchers')).y).toBeGreaterThanOrEqual(top);

  await follow('dovezuzavozo://pay/410021/1200');
  const { y, height } = await placeOf(/^Proceed to pay/);
  expect(y + height).toBeLessThanOrEqual((page.viewportSize()?.height ?? 0) - bottom);
});
