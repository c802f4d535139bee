import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { Badge } from './Badge';
import { OrderItemSummary } from './OrderItemSummary';
import { StarRating } from './StarRating';

const texts = () => screen.queryAllByText(/./).map(({ props }) => String(props.children));

it.each([
  [0, []],
  ['0', []],
  ['', []],
  [undefined, []],
  [120, ['120']],
  ['new', ['new']],
])('a Badge of %j shows %j', async (count, shown) => {
  await renderWithTheme(<Badge count={count} />);
  expect(texts()).toEqual(shown);
});

it.each([
  { name: 'a plain price', price: 8.2 * 3, discountedPrice: undefined, shown: ['₹24.6'] },
  { name: 'a discount', price: 300, discountedPrice: 249.5, shown: ['₹300', '₹249.5'] },
  { name: 'no discount', price: 300, discountedPrice: 0, shown: ['₹300'] },
])('an order line shows $name', async ({ price, discountedPrice, shown }) => {
  await renderWithTheme(
    <OrderItemSummary
      productName="Cup"
      variantText=" (Blue)"
      quantity={3}
      price={price}
      discountedPrice={discountedPrice}
    />,
  );
  expect(texts()).toEqual(['Cup (Blue)', 'x 3', ...shown]);
});

it('StarRating takes the number of the pressed star, unless it only shows one', async () => {
  const onPress = jest.fn();
  await renderWithTheme(<StarRating ratingCount={1} onPress={onPress} />);
  await fireEvent.press(screen.getByTestId('star-2'));
  expect(screen.getByLabelText('3 of 5 stars')).toBeOnTheScreen();
  await screen.rerender(<StarRating ratingCount={5} isDisabled onPress={onPress} />);
  await fireEvent.press(screen.getByTestId('star-4'));
  expect(screen.getByLabelText('3 of 5 stars')).toBeOnTheScreen();
  expect(onPress.mock.calls).toEqual([[3]]);
});
