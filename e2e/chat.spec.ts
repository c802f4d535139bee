import { SERVICES_ORIGIN } from '../scripts/settings.mjs';
import { expect, test } from './journey';

test('writes to a seller, who answers; what is unsent when the app ends is sent by the next start', async ({
  page,
  open,
  services,
}) => {
  const openTalk = async (line: string) => {
    await page.getByText('Chat', { exact: true }).last().click();
    await page.getByText(line).click();
  };
  const field = page.getByPlaceholder('Start typing your message');
  const write = async (text: string) => {
    await field.fill(text);
    await page.getByLabel('Send', { exact: true }).click();
    await expect(page.getByText(text)).toBeVisible();
    await expect(field).toHaveValue('');
  };

  await open();
  await openTalk('Will you be at home tomorrow?');
  // Awaited before writing, as on a busy machine the seller may finish typing before the next check.
  const typing = page.getByText('Typing...').waitFor();
  await write('From ten on');
  await typing;
  await expect(page.getByText('Of course. Anything else?')).toBeVisible();

  await services({ path: '/publish', kind: 'refuse' });
  await write('Please ring twice');
  await page.reload();
  await openTalk('Please ring twice');
  await services();
  await expect(page.getByText('Yes, that works.')).toBeVisible();
  await expect(page.getByText('Please ring twice').filter({ visible: true })).toHaveCount(1);
});

const KILN = 'brenzo://doriv/chat/1001';

test('a question about a product of the feed brings an offer, which can be bought', async ({
  page,
  open,
}) => {
  await open();
  const ask = page.getByTestId('chat-cta').first();
  await page.mouse.move(195, 500);
  while (!(await ask.isVisible())) await page.mouse.wheel(0, 600);
  await ask.click();
  await page.getByLabel('Your query').fill('Is there a larger one?');
  await page.getByText('Send message').click();
  await expect(page.getByText('Query sent to seller over chat')).toBeVisible();
  await expect(page.getByText('Is there a larger one?')).toBeVisible();

  await page.getByText(/^Buy Now/).click();
  await expect(page.getByText('Bill Details')).toBeVisible();
});

test('what was answered on a product’s page reaches its seller', async ({ page, open }) => {
  await open('brenzo://doriv/products/191101/carved-to-order');
  await page.getByRole('button', { name: 'Chat', exact: true }).last().click();
  await page.getByPlaceholder('Input your enquiry here').fill('Do you carve names?');
  await page.getByText('Submit query').click();
  await expect(page.getByText('Do you carve names?')).toBeVisible();
  await page.getByText('View Form').last().click();
  await expect(page.getByText('What is your enquiry?')).toBeVisible();
});

test('a question about a story leaves the shopper with the story', async ({ page, open }) => {
  await open('brenzo://doriv/store/kiln-and-co');
  await page.getByRole('button', { name: 'New in', exact: true }).first().click();
  await page.getByText('Have questions? Chat with us').click();
  await page.getByLabel('Your query').fill('Which glaze is it?');
  await page.getByText('Send message').dblclick();
  await page.getByText('OPEN CHAT').click();
  await expect(page.getByText('Which glaze is it?')).toBeVisible();
});

test('a photo is sent in the chat', async ({ page, open }) => {
  await open('brenzo://doriv/chat/1990');
  const chooser = page.waitForEvent('filechooser');
  await page.getByLabel('Attach').click();
  await page.getByRole('button', { name: 'Gallery' }).click();
  await (await chooser).setFiles('docs/preview.png');
  await expect(page.getByText('Confirm Media')).toBeVisible();
  await page.getByRole('button', { name: 'Send' }).last().click();
  await expect(page.getByLabel('Photo', { exact: true })).toBeVisible();
});

test('what is written while another page is open is announced there, and a press leads to it', async ({
  page,
  open,
  back,
  request,
  world,
}) => {
  const field = page.getByPlaceholder('Start typing your message');
  await open(KILN);
  await expect(page.getByText('Will you be at home tomorrow?')).toBeVisible();
  await back();
  await expect(field).toBeHidden();
  // The notice shows only for a moment, which a busy machine may miss.
  await expect(async () => {
    if (!(await field.isVisible())) {
      await request.post(`${SERVICES_ORIGIN}/preview/orders/730412`, {
        headers: { 'x-preview-world': world },
        data: { status: 'ACCEPTED' },
      });
      await page.getByText('New message').click({ timeout: 4000 });
    }
    await expect(field).toBeVisible({ timeout: 4000 });
  }).toPass();
});

test('a blocked seller stays out until the shopper lets them in again', async ({ page, open }) => {
  await open(KILN);
  await page.getByLabel('More').click();
  await page.getByText('Block chat').click();
  await page.getByRole('button', { name: 'Block', exact: true }).click();
  await expect(page.getByPlaceholder('Start typing your message')).toBeHidden();
  await page.getByText('Unblock to chat').click();
  await page.getByRole('button', { name: 'Unblock', exact: true }).click();
  await expect(page.getByPlaceholder('Start typing your message')).toBeVisible();
});

test('a conversation is nobody else’s once its shopper’s session has ended', async ({
  page,
  open,
  follow,
  back,
  services,
}) => {
  await open();
  await page.getByText('Chat', { exact: true }).last().click();
  await page.getByText('Will you be at home tomorrow?').click();
  await expect(page.getByText('Thank you so much')).toBeVisible();

  await services(
    { path: '/users/addresses', kind: 'bodyStatus', value: 401 },
    { path: '/user/profile', kind: 'bodyStatus', value: 999 },
  );
  await follow('brenzo://doriv/account/saved-address');
  await expect(page.getByText('Closing your browser will erase this chat.')).toBeAttached();
  await back();
  await expect(page.getByText('Use chat to discuss any inquiries')).toBeVisible();
  await expect(page.getByText('Thank you so much')).toHaveCount(0);
});

test('a guest who logs in from a talk goes on writing, with one talk only', async ({
  page,
  open,
  follow,
}) => {
  const field = page.getByPlaceholder('Start typing your message');
  const send = page.getByLabel('Send', { exact: true });
  await open('brenzo://doriv/chat/1001', { user: 'guest' });
  await field.fill('Is it blue?');
  await send.click();
  await expect(page.getByText('Yes, that works.')).toBeVisible();

  await field.fill('How large is it?');
  await page.getByRole('link', { name: 'Log in' }).click();
  await page.getByRole('dialog', { name: 'Log in' }).getByRole('button', { name: 'Arjun Rao' }).click();
  await expect(page.getByText('Is it blue?')).toBeHidden();
  await expect(field).toHaveValue('How large is it?');
  await send.click();
  await expect(page.getByText('Yes, that works.')).toBeVisible();

  await follow('brenzo://doriv/chat');
  await expect(page.getByRole('button', { name: 'Kiln & Co' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Guest' })).toBeHidden();
});
