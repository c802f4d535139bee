import { expect, test } from './journey';

const APP = 'brenzo://doriv';
const SHOP = 'https://kiln-and-co.doriv.example';
const LOGIN = 'Login or Signup to continue';
const NO_ORDER = 'We could not find this order';
const FAILED = /^(Connection Error|Ooops!)$/;

/**
 * The links that open a page on top of another, each with a text for the shopper, and one for guests if that
 * differs.
 */
const PAGES: readonly (readonly [link: string, toShopper: string, toGuest?: string])[] = [
  [`${APP}/search?q=phool`, '1 store'],
  [`${APP}/collection/STORE/made-by-hand`, 'Not in a hurry'],
  [`${APP}/products/100101/kiln-and-co`, 'Glaze :'],
  [`${APP}/slot-selection/140701/om-with-ananya`, 'Pick your preferred slot'],
  [`${APP}/order/730412`, 'Your Order Details', NO_ORDER],
  [`${APP}/order-track/730412`, 'Order dispatched', NO_ORDER],
  [`${APP}/rating-and-review/730251/1001`, 'Please provide your feedback'],
  [`${APP}/chat/1001`, 'It is on its way.', 'Closing your browser will erase this chat.'],
  [`${APP}/my-account`, 'Your saved addresses', ''],
  [`${APP}/account/settings`, 'Profile settings'],
  [`${APP}/account/followed-stores`, 'Stationery, Cards', LOGIN],
  [`${APP}/account/saved-address`, 'Amma’s house', LOGIN],
  [`${APP}/account/faq`, 'What is Doriv?'],
  [`${APP}/account/terms-and-conditions`, 'Terms & conditions'],
  [`${APP}/account/help`, 'What do you need help with?'],
  [`${APP}/no/such/page`, 'We can’t seem to find what you are looking for'],
  [`${APP}/store/kiln-and-co`, 'What I offer'],
  [`${SHOP}/about`, 'Returns, refund and exchange policy'],
  [`${SHOP}/cart`, "It's lonely in here..."],
  [`${SHOP}/my-account`, 'Your saved addresses', ''],
  [`${SHOP}/address/form`, 'Use my current location via GPS'],
  [`${SHOP}/coupons`, 'All coupons', ''],
  [`${SHOP}/auth/signup`, '', 'Almost there'],
  [`${SHOP}/order/730412`, 'Your Order Details', NO_ORDER],
  [`${SHOP}/products/100101`, 'Glaze :'],
];

const WORLDS = [
  { who: 'a shopper', user: 'meera', isOffline: false },
  { who: 'a guest', user: 'guest', isOffline: false },
  { who: 'a shopper without a network', user: 'meera', isOffline: true },
];

for (const { who, user, isOffline } of WORLDS) {
  test(`every link opens a finished page with a way back for ${who}`, async ({
    page,
    open,
    follow,
    back,
  }) => {
    test.slow();
    const errors: Error[] = [];
    page.on('pageerror', error => errors.push(error));
    // Pages below the one in front stay mounted, but hidden from screen readers.
    const inFront = page.locator(':not([aria-hidden="true"] *, [inert] *)');
    const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).and(inFront);
    const home = page.getByRole('tab', { name: 'Activity', selected: true });

    await open('', { user });
    await expect(home).toBeVisible();
    if (isOffline) await page.evaluate(() => window.preview?.network('off'));

    for (const [link, toShopper, toGuest = toShopper] of PAGES) {
      const says = user === 'guest' ? toGuest : toShopper;
      if (!says) continue;
      await test.step(link, async () => {
        await follow(link);
        const sight = isOffline ? shown(says).or(shown(FAILED)) : shown(says);
        await expect(sight.first()).toBeVisible();
        await expect(page.getByRole('progressbar').filter({ visible: true })).toHaveCount(0);
        await back();
        await expect(sight).toHaveCount(0);
        // Leaves the store, if the page belongs to one.
        await follow(APP);
        await expect(home).toBeVisible();
      });
    }
    expect(errors).toEqual([]);
  });
}
