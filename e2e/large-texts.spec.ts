import { expect, test } from './journey';

const LARGEST = { text: '2' };

const HEADERS = [
  { link: 'brenzo://doriv/order/730412', title: 'Order #730412', right: 'Help' },
  { link: 'brenzo://doriv/chat/1001', title: 'Kiln & Co', right: 'Call' },
  { link: 'https://carved-to-order.doriv.example/cart?key=made-for-you', title: 'Your cart', right: 'Chat' },
  {
    link: 'brenzo://doriv/store/kiln-and-co?initialPath=%2Faddress',
    title: 'Add your delivery address',
    right: '1/3',
  },
];

for (const { link, title, right } of HEADERS) {
  test(`the largest texts fit into the header: ${title}`, async ({ page, open }) => {
    await open(link, LARGEST);
    const heading = page.getByText(title, { exact: true }).first();
    await expect(heading).toBeInViewport({ ratio: 1 });
    const beside = page
      .getByLabel(right, { exact: true })
      .or(page.getByText(right, { exact: true }))
      .first();
    await expect(beside).toBeInViewport({ ratio: 1 });
    const [text, button] = [await heading.boundingBox(), await beside.boundingBox()];
    expect((text?.x ?? 0) + (text?.width ?? 0)).toBeLessThanOrEqual(button?.x ?? 0);
  });
}

test('the digits of the code for the login are whole in the largest texts', async ({ page, open }) => {
  await open('brenzo://doriv/store/kiln-and-co?initialPath=%2Fauth', { ...LARGEST, user: 'none' });
  await page.getByLabel('Phone Number').fill('9876543210');
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByTestId('input-otp').fill('12345');
  const isWhole = (text: Element) => text.scrollWidth <= text.clientWidth;
  for (const digit of '12345')
    expect(await page.getByText(digit, { exact: true }).evaluate(isWhole)).toBe(true);
});
