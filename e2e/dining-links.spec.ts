import type { Page } from 'playwright/test';
import { expect, test } from './journey';

test.use({ app: 'fervola' });

/** Two links of each kind, with a text that only the page of each shows. */
const PAIRS = [
  ['details/410021', 'Tamarind Courtyard', 'details/410095', 'Kasoori Rasoi'],
  ['gallery/410021', 'Tamarind Courtyard', 'gallery/410095', 'Kasoori Rasoi'],
  ['pay/410021/2000', 'Proceed to pay ₹1,509', 'pay/410021/700', 'Proceed to pay ₹534'],
  ['dealcatalog/410021', 'Tamarind Courtyard', 'dealcatalog/410095', 'Kasoori Rasoi'],
  ['collectiondetails/80402', 'Dum & Deg', 'collectiondetails/80403', 'Cardamom Library'],
  ['exploration/cuisine/Pizza', 'Nonna on 12th', 'exploration/cuisine/Biryani', 'Dum & Deg'],
  ['bookings', 'Monsoon Table', 'bookings?dealCategory=EVENTS', 'Live music at Tamarind Courtyard'],
  [
    'events?restaurantId=410021&ticketId=410021-live',
    'Live music at Tamarind Courtyard',
    'events?restaurantId=410058&ticketId=410058-live',
    'DJ nights at The Salted Lime',
  ],
  [
    'buydeal?restaurantId=410021&ticketId=410021-cover&dealCategory=Pre-Book',
    'Tamarind Courtyard',
    'buydeal?restaurantId=410095&ticketId=410095-cover&dealCategory=Pre-Book',
    'Kasoori Rasoi',
  ],
] as const;

const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first();

test('opens a page of its own for each thing that a link names', async ({ page, open, follow, back }) => {
  test.slow();
  await open('dovezuzavozo://home', { user: 'meera' });
  const home = page.getByTestId('searchBarTestID').first();
  await expect(home).toBeVisible();
  for (const [one, sight, other, otherSight] of PAIRS) {
    await follow(`dovezuzavozo://${one}`);
    await expect(shown(page, sight), one).toBeInViewport();
    for (const _ of ['once', 'again']) await follow(`dovezuzavozo://${other}`);
    await expect(shown(page, otherSight), other).toBeInViewport();
    await back();
    await expect(shown(page, sight), `back to ${one}`).toBeInViewport();
    await back();
    await expect(home, `back from ${one}`).toBeInViewport();
  }
});

test('takes what floats along with the restaurant that it is about', async ({
  page,
  open,
  follow,
  back,
  services,
}) => {
  const payee = page.getByText('PAYING TO');
  const next = async () => {
    await follow('dovezuzavozo://details/410095');
    await expect(shown(page, 'Kasoori Rasoi')).toBeInViewport();
  };
  // This link starts the payment as soon as its page has loaded, each time that it is followed.
  await open('dovezuzavozo://home', { user: 'meera' });
  for (const _ of ['once', 'again']) {
    await follow('dovezuzavozo://details/410021/true?cartType=DEAL_TICKET_PAYMENT');
    await expect(payee).toBeVisible();
    await next();
    await expect(payee).toHaveCount(0);
    await back();
    await expect(shown(page, 'Tamarind Courtyard')).toBeInViewport();
  }

  // The sheet is requested at one restaurant, and its answer arrives at the next.
  await services({ path: '/graphql', kind: 'delay', value: 3000 });
  await page.getByText('Pay bill').filter({ visible: true }).last().click();
  await expect(page.getByTestId('modalActivity')).toBeVisible();
  await services();
  await next();
  await expect(page.getByTestId('modalActivity')).toHaveCount(0);
  await page.waitForTimeout(3000);
  await expect(payee).toHaveCount(0);
  await page.getByText('Pay bill').filter({ visible: true }).last().click();
  await expect(payee).toBeVisible();

  // This link starts the payment as soon as its page has loaded, by which time another page covers it.
  await services({ path: '/graphql', kind: 'delay', value: 2000, times: 1 });
  await follow('dovezuzavozo://details/410058/true?cartType=DEAL_TICKET_PAYMENT');
  await expect(payee).toHaveCount(0);
  await follow('dovezuzavozo://details/410280');
  await expect(shown(page, 'Monsoon Table')).toBeInViewport();
  await page.waitForTimeout(3000);
  await expect(payee).toHaveCount(0);
  await back();
  await expect(payee).toBeVisible();
});
