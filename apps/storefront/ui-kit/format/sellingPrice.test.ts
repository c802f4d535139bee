import { sellingPrice } from './sellingPrice';

it.each([
  {
    name: 'a discount',
    prices: { price: 1000, discountedPrice: 800, discountPercent: 20 },
    shown: { selling: 800, full: 1000, off: 20 },
  },
  {
    name: 'a discount of unknown percentage',
    prices: { price: '1234.5', discountedPrice: 1000, discountPercent: 0 },
    shown: { selling: 1000, full: 1234.5 },
  },
  {
    name: 'a gift',
    prices: { price: 500, discountedPrice: 0, discountPercent: 100 },
    shown: { selling: 0, full: 500 },
  },
  {
    name: 'one price twice',
    prices: { price: 500, discountedPrice: '500', discountPercent: 5 },
    shown: { selling: 500 },
  },
  { name: 'a free product', prices: { price: 0, discountedPrice: 5 }, shown: { selling: 0 } },
  { name: 'no price', prices: { price: '', discountedPrice: 5 }, shown: null },
])('$name', ({ prices, shown }) => {
  expect(sellingPrice(prices)).toEqual(shown);
});
