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
  await write('From ten on');
  await expect(page.getByText('Typing...')).toBeVisible();
  await expect(page.getByText('Of course. Anything else?')).toBeVisible();

  await services({ path: '/publish', kind: 'refuse' });
  await write('Please ring twice');
  await page.reload();
  await openTalk('Please ring twice');
  await services();
  await expect(page.getByText('Yes, that works.')).toBeVisible();
  await expect(page.getByText('Please ring twice').filter({ visible: true })).toHaveCount(1);
});
