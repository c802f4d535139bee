import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { FREE_TAG_TEST_ID } from '@storefront/ui-kit/widgets/FreeTag';
import { screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ProductPrice } from './ProductPrice';

type Case = { name: string; texts?: string[]; isFree?: boolean } & ComponentProps<typeof ProductPrice>;

it.each<Case>([
  { name: 'no price', texts: ['*Price on request'] },
  { name: 'one price', price: 1299.5, discountedPrice: 1299.5, texts: ['₹1299.5'] },
  {
    name: 'a discount',
    price: 500,
    discountedPrice: 400,
    discountPercent: 20,
    texts: ['₹400 (20% Off)', '₹500'],
  },
  { name: 'free, whatever the discount', price: 0, discountedPrice: 5, isFree: true },
  { name: 'free by a discount', price: 500, discountedPrice: 0, texts: ['₹500'], isFree: true },
])('$name', async ({ texts = [], isFree = false, ...prices }) => {
  await renderWithTheme(<ProductPrice {...prices} />);
  for (const text of texts) expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryAllByText(/₹/)).toHaveLength(texts.filter(text => text.includes('₹')).length);
  expect(screen.queryAllByTestId(FREE_TAG_TEST_ID)).toHaveLength(isFree ? 1 : 0);
});
