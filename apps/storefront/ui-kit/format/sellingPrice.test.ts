import { cardPrice } from './cardPrice';

it.each([
  {
    name: 'a discount',
    prices: { price: 1000, discountedPrice: 800, discountPercent: 20 },
    shown: { selling: '₹800', full: '₹1,000', off: ' (20% Off)' },
  },
  {
    name: 'a discount of unknown percentage',
    prices: { price: 1234.5, discountedPrice: 1000 },
    shown: { selling: '₹1,000', full: '₹1,234.50' },
  },
  {
    name: 'a gift',
    prices: { price: 500, discountedPrice: 0, discountPercent: 100 },
    shown: { selling: '₹0', full: '₹500', off: ' (100% Off)' },
  },
  {
    name: 'one price twice',
    prices: { price: 100000, discountedPrice: 100000, discountPercent: 5 },
    shown: { selling: '₹1,00,000' },
  },
  { name: 'no price', prices: { discountedPrice: 5 }, shown: null },
  { name: 'a price of 0', prices: { price: 0, discountedPrice: 5 }, shown: null },
])('$name', ({ prices, shown }) => {
  expect(cardPrice(prices)).toEqual(shown);
});
