import { SERVICES_ORIGIN } from '../scripts/settings.mjs';
import { expect, test } from './journey';
import { pressWhenRead } from './pressWhenRead';

const PHOTO = 'docs/preview.png';
const LARDER = { slug: 'the-open-larder', chat: 'brenzo://doriv/chat/1990' };

test('a question becomes an order, which is followed in the chat, given back and rated', async ({
  page,
  open,
  follow,
  request,
  world,
}) => {
  test.slow();
  const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true });
  const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });

  await open(`brenzo://doriv/store/${LARDER.slug}`);
  await page.getByLabel('Open product').filter({ hasText: 'Lime pickle' }).getByText('Lime pickle').click();
  await button('Chat').last().click();
  await page.getByPlaceholder('Input your enquiry here').fill('Is it very hot?');
  await page.getByText('Submit query').click();
  await expect(shown('Is it very hot?')).toBeVisible();

  await shown(/^Buy Now/).click();
  await page.getByText('Select address', { exact: true }).click();
  await pressWhenRead(page.getByText(/Neem House/));
  await page.getByText('Proceed to payment').click();
  await page.getByText('I understand, continue').click();
  await page.getByRole('radio', { name: 'Google Pay' }).click();
  await pressWhenRead(page.getByTestId('pay_now'));
  await page
    .getByRole('dialog', { name: /^UPI app/ })
    .getByRole('button', { name: 'Pay' })
    .click();
  const order = shown(/^Order #\d+$/);
  await expect(order).toBeVisible();
  const id = (await order.innerText()).replace('Order #', '');

  await follow(LARDER.chat);
  for (const [status, title] of [
    ['ACCEPTED', 'Order accepted'],
    ['IN_TRANSIT', 'Order shipped'],
    ['DELIVERED', 'Order delivered'],
  ] as const) {
    await request.post(`${SERVICES_ORIGIN}/preview/orders/${id}`, {
      headers: { 'x-preview-world': world },
      data: { status },
    });
    await expect(shown(title)).toBeVisible();
  }

  await shown('Track order here').last().click();
  await shown('Return or Exchange').click();
  await page.getByPlaceholder('Comments').fill('The lid was open');
  await page.getByText('Add a photo').click();
  const chooser = page.waitForEvent('filechooser');
  await button('Gallery').click();
  await (await chooser).setFiles(PHOTO);
  await button('Upload').click();
  await page.getByPlaceholder('Enter UPI linked phone number').fill('9876543210');
  await button('Send message').click();
  await expect(shown('Comments: The lid was open')).toBeVisible();
  await expect(shown('Resolution: We will send another one today.')).toBeVisible();

  await button('4 stars').click();
  await page.getByPlaceholder('Please share your feedback here.').fill('Hot, and gone in a day');
  await button('Submit').click();
  await expect(shown('Hot, and gone in a day')).toBeVisible();
  await expect(page.getByPlaceholder('Start typing your message').filter({ visible: true })).toBeVisible();
});
