import type { Page } from 'playwright/test';
import { SERVICES_ORIGIN } from '../scripts/settings.mjs';
import { expect, test } from './journey';

const PHOTO = 'docs/preview.png';
const productLink = (position: string) => `brenzo://doriv/products/1911${position}/carved-to-order`;
const shown = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true });

const answer = (question: string, words: string) => (page: Page) => page.getByLabel(question).fill(words);
const proceed = (page: Page) => shown(page, 'Proceed').click();

async function bookTomorrow(page: Page) {
  await page.getByRole('radio', { name: /^Tomorrow/ }).click();
  await page.getByRole('radio', { name: '11:30 AM' }).click();
  await proceed(page);
}

async function proposeTomorrow(page: Page) {
  const picker = page.getByTestId('datetimepicker');
  const tomorrow = new Date(Date.now() + 86_400_000);
  const parts = [tomorrow.getFullYear(), tomorrow.getMonth() + 1, tomorrow.getDate()];
  await page.getByTestId('appointment-date').click();
  await picker.locator('input').fill(parts.map(part => String(part).padStart(2, '0')).join('-'));
  await picker.getByText('OK').click();
  await page.getByTestId('appointment-time').click();
  await picker.locator('input').fill('11:30');
  await picker.getByText('OK').click();
  await proceed(page);
}

async function attachPhoto(page: Page) {
  await shown(page, 'Upload File').click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Gallery' }).click();
  await (await chooser).setFiles(PHOTO);
  await page.getByRole('button', { name: 'Upload', exact: true }).click();
  await expect(page.getByText('Delete')).toBeVisible();
}

const moveTo = (time: string) => async (page: Page) => {
  await page.getByRole('radio', { name: time }).click();
  await proceed(page);
};

/** Each kind of product, with the questions on its way into the cart, and what can be changed there. */
const KINDS = [
  { name: 'goods', id: '01', button: 'Add to cart' },
  {
    name: 'goods in variants, with questions',
    id: '02',
    button: 'Add to cart',
    steps: [answer('What shall it say?', 'Neem House')],
    edit: [answer('What shall it say?', 'Banyan House')],
    line: { item: { variantId: '191102-1' }, itemForm: [{ answer: 'Neem House' }, {}] },
  },
  { name: 'goods with a photo', id: '03', button: 'Add to cart', steps: [attachPhoto] },
  { name: 'a free file', id: '05', button: 'Add to cart' },
  {
    name: 'a file in variants, with a question',
    id: '06',
    button: 'Add to cart',
    steps: [answer('Which machine do you use?', 'An old one')],
    edit: [answer('Which machine do you use?', 'A new one')],
    line: { item: { variantId: '191106-1' }, itemForm: [{ answer: 'An old one' }] },
  },
  { name: 'a plan', id: '07', button: 'Buy now' },
  {
    name: 'a plan in variants, with a question',
    id: '08',
    button: 'Buy now',
    steps: [answer('Left-handed or right-handed?', 'Left')],
    edit: [answer('Left-handed or right-handed?', 'Right')],
    line: { item: { variantId: '191108-1' }, itemForm: [{ answer: 'Left' }] },
  },
  { name: 'an appointment at any time', id: '09', button: 'Book now', time: proposeTomorrow },
  {
    name: 'an appointment at a free time, in variants, with a question',
    id: '10',
    button: 'Book now',
    time: bookTomorrow,
    steps: [answer('Have you held a chisel before?', 'Once')],
    edit: [moveTo('12:00 PM'), answer('Have you held a chisel before?', 'Twice')],
    line: { item: { variantId: '191110-1' }, itemForm: [{ answer: 'Once' }] },
  },
];

for (const { name, id, button, time, steps, line, edit } of KINDS) {
  test(`buys ${name}${edit ? ', and changes it in the cart' : ''}`, async ({ page, open, sent, request }) => {
    await open(productLink(id));
    await page.getByRole('button', { name: button, exact: true }).click();
    await time?.(page);
    for (const step of steps ?? []) await step(page);
    if (steps) await shown(page, 'Proceed to Cart').click();

    const cart = async () => {
      const headers = sent.find(({ path }) => path.endsWith('/1911/cart'))?.headers;
      const answered = await request.get(`${SERVICES_ORIGIN}/consumer/api/v1/stores/1911/cart`, { headers });
      return (await answered.json()).data.cartViewData?.cartItems;
    };
    await expect.poll(cart).toMatchObject([{ ...line, quantity: 1 }]);
    const [bought] = await cart();
    expect(bought.item.id).toBe(`1911${id}`);
    expect(!!bought.slot).toBe(!!time);
    if (!edit) return;

    await page.getByRole('button', { name: 'Edit', exact: true }).click();
    for (const step of edit) await step(page);
    await shown(page, 'Proceed to Cart').click();
    const changed = async () => (await cart())[0].itemForm[0].answer;
    await expect.poll(changed).not.toBe(bought.itemForm[0].answer);
    const lines = await cart();
    expect(lines).toMatchObject([{ item: { variantId: bought.item.variantId }, quantity: 1 }]);
    expect(lines[0].slot?.start).toBe(time && bought.slot.start + 1800);
  });
}

for (const { name, id, asks } of [
  { name: 'goods without a price', id: '04', asks: 'What is your enquiry?' },
  { name: 'goods with questions for those who enquire', id: '03', asks: 'What would you like to know?' },
  { name: 'a free file', id: '05', asks: 'What is your enquiry?' },
  { name: 'a plan', id: '07', asks: 'What is your enquiry?' },
  { name: 'an appointment', id: '09', asks: 'What is your enquiry?' },
]) {
  test(`asks about ${name}`, async ({ page, open, back }) => {
    await open(productLink(id));
    await page.getByRole('button', { name: 'Chat' }).first().click();
    await page.getByLabel(asks).fill('Is it hard?');
    if (id === '03') await attachPhoto(page);
    await shown(page, 'Submit query').click();
    await expect(shown(page, 'Submit query')).toHaveCount(0);
    await back();
    await expect(page.getByText('Need help deciding?').filter({ visible: true })).toHaveCount(1);
    await expect(page.getByText(/^Your cart \(/)).toHaveCount(0);
  });
}

test('a half filled form survives a call, a lost connection and a failed upload', async ({
  page,
  open,
  services,
}) => {
  await open(productLink('03'));
  await page.getByRole('button', { name: 'Add to cart', exact: true }).click();
  const field = page.getByLabel('Anything that we should leave out?');
  await field.fill('The moustache');

  await page.evaluate(() => window.preview?.background());
  await page.waitForTimeout(500);
  await page.evaluate(() => window.preview?.foreground());
  await expect(field).toHaveValue('The moustache');

  await services({ path: '/uploads', kind: 'refuse', times: 1 });
  await shown(page, 'Upload File').click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Gallery' }).click();
  await (await chooser).setFiles(PHOTO);
  const upload = page.getByRole('button', { name: 'Upload', exact: true });
  const failed = page.waitForEvent('requestfailed');
  await upload.click();
  await failed;
  await upload.click();
  await expect(page.getByText('Delete')).toBeVisible();
  await expect(field).toHaveValue('The moustache');
  await shown(page, 'Proceed to Cart').click();
  await expect(shown(page, 'Proceed to Cart')).toHaveCount(0);
});
