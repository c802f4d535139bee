import { expect, test } from './journey';

const ACCOUNT = 'brenzo://doriv/account';

test('a new name is saved, also by a shopper who leaves at once', async ({ page, open, follow, back }) => {
  await open(`${ACCOUNT}/settings`);
  const name = page.getByLabel('Name');
  await expect(name).toHaveValue('Meera Iyer');
  await expect(page.getByLabel('Phone')).toHaveValue('9876543210');

  const saved = page.waitForRequest(request => request.method() === 'PUT');
  await name.press('End');
  await name.pressSequentially(' K');
  expect((await saved).postDataJSON()).toEqual({ name: 'Meera Iyer K' });

  await name.fill('Meera Krishnan');
  await back();
  await expect(name).toBeHidden();
  await follow(`${ACCOUNT}/settings`);
  await expect(name).toHaveValue('Meera Krishnan');
});

test('a refused name stays in its field', async ({ page, open, services }) => {
  await open(`${ACCOUNT}/settings`);
  const name = page.getByLabel('Name');
  await expect(name).toHaveValue('Meera Iyer');
  await services({ path: '/user/profile', kind: 'bodyStatus', times: 1 });
  await name.fill('Meera Krishnan');
  await expect(page.getByText('Failed to update the name')).toBeVisible();
  await expect(name).toHaveValue('Meera Krishnan');
});

test('a store leaves the list once the shopper has confirmed', async ({ page, open, back, services }) => {
  await open(`${ACCOUNT}/followed-stores`);
  const store = page.getByRole('button', { name: 'Kiln & Co', exact: false });
  const unfollow = async () => {
    await page.getByRole('button', { name: 'Unfollow Kiln & Co' }).click();
    // The second press must not open the store that lies beneath.
    await page.getByRole('button', { name: 'Unfollow', exact: true }).dblclick();
    await expect(page.getByText('If you change your mind')).toBeHidden();
  };

  await page.getByRole('button', { name: 'Unfollow Kiln & Co' }).click();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText('If you change your mind')).toBeHidden();

  await services({ path: '/follow', kind: 'bodyStatus', times: 1 });
  const refused = page.waitForResponse(answer => answer.request().method() === 'DELETE');
  await unfollow();
  await refused;
  await expect(store.first()).toBeVisible();

  await unfollow();
  await expect(store).toHaveCount(0);
  await page.getByText('Indigo Thread').click();
  await expect(page.getByText('Doriv you love')).toBeHidden();
  await back();
  await expect(page.getByText('Doriv you love')).toBeVisible();
});

test('the help leads to an answer and to the support desk', async ({ page, open, back }) => {
  await open(`${ACCOUNT}/help`);
  await page.getByText('Payments and refunds').click();
  await page.getByText('A payment failed').click();
  await page.getByRole('button', { name: 'Write to support' }).click();
  await expect(page.getByText('mailto:support@doriv.example')).toBeVisible();
  await back();

  await back();
  await back();
  await page.getByText('FAQs').click();
  await page.getByText('What is Doriv?').click();
  await expect(page.getByText('Doriv brings together small online shops')).toBeVisible();
  await back();

  // There is one topic with one question, so nothing is left to choose.
  await page.getByText('Selling on Doriv').click();
  await expect(page.getByText('A name, three photos and a bank account.')).toBeVisible();
  await back();
  await expect(page.getByText('What do you need help with?')).toBeVisible();
});

test('a page that fails keeps its arrow back, and hides no page above it', async ({
  page,
  open,
  follow,
  back,
  services,
}) => {
  await services({ path: '/users/addresses', kind: 'status', value: 500 });
  await open(`${ACCOUNT}/saved-address`);
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  await follow(`${ACCOUNT}/faq`);
  await expect(page.getByText('What is Doriv?')).toBeVisible();
  await back();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('tab', { name: 'Activity' })).toBeVisible();
});

test('the addresses come with a second try; a new shopper has none', async ({ page, open, services }) => {
  await services({ path: '/users/addresses', kind: 'status', value: 500, times: 1 });
  await open(`${ACCOUNT}/saved-address`);
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('14, Second Floor, Neem House')).toBeVisible();

  await open(`${ACCOUNT}/saved-address`, { user: 'arjun' });
  await expect(page.getByText('No saved addresses')).toBeVisible();
});

test('a guest logs in to see the profile, and is one again when the server ends the session', async ({
  page,
  open,
  follow,
  services,
}) => {
  await open(`${ACCOUNT}/settings`, { user: 'guest' });
  await page.getByRole('button', { name: 'Login' }).click();
  await page.getByRole('dialog', { name: 'Log in' }).getByRole('button', { name: 'Meera Iyer' }).click();
  await expect(page.getByLabel('Name')).toHaveValue('Meera Iyer');

  const ended = { kind: 'bodyStatus', value: 401, times: 1 } as const;
  await services({ path: '/users/addresses', ...ended }, { path: '/user/profile', ...ended });
  await follow(`${ACCOUNT}/saved-address`);
  await expect(page.getByText('Login or Signup to continue').last()).toBeVisible();
});
