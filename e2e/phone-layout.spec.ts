import { JOURNEYS } from './faults/journeys/all';
import { expect, test } from './journey';
import { findLayoutFaults } from './phoneLayout.mjs';

const PAGES = {
  storefront: [
    'brenzo://doriv',
    'brenzo://doriv/chat',
    'brenzo://doriv/carts',
    'brenzo://doriv/search?q=phool',
    'brenzo://doriv/collection/STORE/made-by-hand',
    'brenzo://doriv/store/kiln-and-co',
    'brenzo://doriv/products/100101/kiln-and-co',
    'brenzo://doriv/slot-selection/140701/om-with-ananya',
    'brenzo://doriv/order/730412',
    'brenzo://doriv/order-track/730412',
    'brenzo://doriv/rating-and-review/730251/1001',
    'brenzo://doriv/chat/1001',
    'brenzo://doriv/my-account',
    'https://kiln-and-co.doriv.example/about',
  ],
  fervola: [
    'dovezuzavozo://home',
    'dovezuzavozo://details/410021',
    'dovezuzavozo://gallery/410021',
    'dovezuzavozo://dealcatalog/410021',
    'dovezuzavozo://collectiondetails/80402',
    'dovezuzavozo://buydeal?restaurantId=410021&ticketId=410021-cover&dealCategory=Pre-Book',
    'dovezuzavozo://events?restaurantId=410021&ticketId=410021-live',
    'dovezuzavozo://paybilllanding',
    'dovezuzavozo://pay/410021/1200',
    'dovezuzavozo://bookings',
  ],
};

const text = process.env.TEXT ?? '1';
test.use({ viewport: { width: Number(process.env.WIDTH || 360), height: 844 }, deviceScaleFactor: 3 });

for (const [app, links] of Object.entries(PAGES)) {
  for (const link of links) {
    test(`a phone lays out as the browser does: ${link}`, async ({ page, open }) => {
      await open(link, { app, user: 'meera', text });
      await page.waitForFunction(() => window.preview?.isAppOpen());
      expect(await findLayoutFaults(page)).toEqual([]);
      if (!process.env.EVERY_STEP) return;

      test.slow();
      await page.mouse.move(100, 500);
      for (let screenful = 0; screenful < 10; screenful++) {
        await page.mouse.wheel(0, 700);
        expect.soft(await findLayoutFaults(page)).toEqual([]);
      }
    });
  }
}

/** Follows the journeys to check what links don't reach: sheets, dialogs, filled carts, payments. */
for (const { name, open: settings, before, steps } of process.env.EVERY_STEP ? JOURNEYS : []) {
  test(`a phone lays out as the browser does: ${name}`, async ({ page, open }) => {
    test.slow();
    await before?.(page);
    await open(settings.url, { ...settings, text });
    for (const { does, sees } of steps) {
      await does?.(page);
      await expect(sees(page)).toBeVisible();
      expect.soft(await findLayoutFaults(page), String(sees(page))).toEqual([]);
    }
  });
}
