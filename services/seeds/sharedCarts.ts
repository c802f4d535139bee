import type { QuestionSeed } from './shopSeed.ts';

/** Carts that sellers have prepared for a shopper, by the key in their links. */
type SharedCartSeed = {
  shop: string;
  /** Positions in the shop's seed. */
  products: { product: number; quantity: number }[];
  /** A product that was made for this shopper. */
  custom?: {
    name: string;
    shows: string;
    price: number;
    daysAgo: number;
    questions?: QuestionSeed[];
  }[];
};

export const SHARED_CARTS: Readonly<Record<string, SharedCartSeed>> = {
  'tea-for-two': {
    shop: 'kiln-and-co',
    products: [
      { product: 1, quantity: 1 },
      { product: 3, quantity: 2 },
    ],
  },
  'made-for-you': {
    shop: 'carved-to-order',
    products: [],
    custom: [
      {
        name: 'Name board for the Iyers, with two sparrows',
        shows: 'print',
        price: 1840,
        daysAgo: 3,
        questions: [{ question: 'What are the sparrows called?', answerType: 'TEXT' }],
      },
      { name: 'Sparrow, spare', shows: 'blocks', price: 120.5, daysAgo: 0 },
    ],
  },
  // This cart waited too long: the lesson's time was booked by somebody else.
  'lesson-with-basket': {
    shop: 'the-leaky-basket',
    products: [{ product: 9, quantity: 1 }],
    custom: [{ name: 'Basket in your colours', shows: 'tote', price: 480, daysAgo: 2 }],
  },
};
