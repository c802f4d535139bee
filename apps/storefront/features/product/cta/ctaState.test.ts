import { ctaStateOf, ctaTextOf } from './ctaState';

const mug = { place: 'card', productType: 'PHYSICAL', price: 640, isInStock: true, isInCart: false } as const;
const lesson = { ...mug, productType: 'APPOINTMENT' } as const;

it.each([
  { name: 'a mug', facts: mug, state: 'ADD', says: 'Add to cart' },
  { name: 'a mug without a price', facts: { ...mug, price: 0 }, state: 'ENQUIRE', says: 'Enquire' },
  {
    name: 'a choice of mugs without a price',
    facts: { ...mug, price: undefined, hasWidgetVariants: true },
    state: 'SHOW_VARIANTS',
    says: 'Add to cart',
  },
  { name: 'a mug in the cart', facts: { ...mug, isInCart: true }, state: 'COUNTER', says: '' },
  {
    name: 'a mug whose price is gone, in the cart',
    facts: { ...mug, price: 0, isInCart: true },
    state: 'COUNTER',
    says: '',
  },
  {
    name: 'a sold mug, in the cart',
    facts: { ...mug, isInStock: false, isInCart: true },
    state: 'UNAVAIALBLE',
    says: 'Unavailable',
  },
  {
    name: 'a free file',
    facts: { ...mug, productType: 'DIGITAL', price: 0 },
    state: 'ADD',
    says: 'Add to cart',
  },
  { name: 'a lesson on a card', facts: lesson, state: 'REDIRECT', says: 'Book now' },
  { name: 'a lesson on its page', facts: { ...lesson, place: 'page' }, state: 'ADD', says: 'Book now' },
  {
    name: 'a lesson with variants, in the cart',
    facts: { ...lesson, isInCart: true, hasWidgetVariants: true },
    state: 'REMOVE',
    says: 'Remove',
  },
  {
    name: 'what was made to order',
    facts: { ...mug, isInStock: false, isCustom: true, place: 'cart' },
    state: 'REMOVE',
    says: 'Remove',
  },
] as const)('$name', ({ facts, state, says }) => {
  expect(ctaStateOf(facts)).toBe(state);
  expect(ctaTextOf(state, facts)).toBe(says);
});
