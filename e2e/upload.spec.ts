import type { Page } from 'playwright/test';
import { expect, type Journey, test } from './journey';

/** 1440 × 960, larger than an upload may be. */
const PHOTO = 'docs/preview.png';

test.use({ app: 'gallery' });

/** Picks a photo, and stops at its preview. */
async function pickPhoto({ page, open }: Pick<Journey, 'page' | 'open'>) {
  await open('', { section: 'kit-upload', entry: 'one-photo' });
  await page.getByRole('button', { name: 'Attach' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Gallery' }).click();
  await (await chooser).setFiles(PHOTO);
  await expect(page.getByText('Confirm Media')).toBeVisible();
}

const send = (page: Page) => page.getByRole('button', { name: 'Send' }).click();
const isPut = (request: { method: () => string }) => request.method() === 'PUT';

test('a picked photo is scaled, stored and shown from the media host', async ({ page, open }) => {
  await pickPhoto({ page, open });
  const shown = page.waitForResponse(answer => answer.url().includes('/IMAGE/uploads/'));
  await send(page);
  await expect(page.getByText('Uploaded 1')).toBeVisible();
  await expect(page.getByTestId('attachment')).toBeVisible();

  const size = await page.evaluate(async url => {
    const { width, height } = await createImageBitmap(await (await fetch(url)).blob());
    return [width, height];
  }, (await shown).url());
  expect(size).toEqual([1024, 683]);
});

for (const { name, fault } of [
  { name: 'the store refuses the file', fault: { path: '/uploads', kind: 'status', value: 403 } },
  { name: 'the connection is cut', fault: { path: '/uploads', kind: 'refuse' } },
  { name: 'the service gives no place for it', fault: { path: '/generate-signed-url', kind: 'bodyStatus' } },
] as const) {
  test(`nothing is attached when ${name}, and a second try succeeds`, async ({ page, open, services }) => {
    await services({ ...fault, times: 1 });
    await pickPhoto({ page, open });
    const failed = page.waitForResponse(answer => answer.url().includes(fault.path));
    await send(page);
    await failed;
    await expect(page.getByText('Send', { exact: true })).toBeVisible();
    await expect(page.getByText('Uploaded 1')).toBeHidden();

    await send(page);
    await expect(page.getByText('Uploaded 1')).toBeVisible();
  });
}

test('leaving midway stops the upload', async ({ page, open, back, services }) => {
  await services({ path: '/uploads', kind: 'delay', value: 30_000 });
  await pickPhoto({ page, open });
  const started = page.waitForRequest(isPut);
  const stopped = page.waitForEvent('requestfailed', isPut);
  await send(page);
  await started;
  await back();
  await stopped;
  await expect(page.getByText('Nothing uploaded')).toBeVisible();
  await expect(page.getByTestId('attachment')).toHaveCount(0);
});
