/** The carts of Nandini, who never completes an order: products by their position in the shop's seed. */
export const SAVED_CARTS: readonly {
  slug: string;
  hoursAgo: number;
  products: { position: number; quantity: number }[];
}[] = [
  { slug: 'kiln-and-co', hoursAgo: 0.2, products: [{ position: 0, quantity: 1 }] },
  {
    slug: 'the-honourable-society-of-slow-breakfasts-and-unreasonably-long-names',
    hoursAgo: 3,
    products: [
      { position: 0, quantity: 120 },
      { position: 1, quantity: 2 },
      { position: 2, quantity: 1 },
    ],
  },
  { slug: 'old-lantern', hoursAgo: 26, products: [{ position: 0, quantity: 1 }] },
  {
    slug: 'two-thousand-drawers',
    hoursAgo: 30,
    products: Array.from({ length: 12 }, (_, position) => ({ position, quantity: position + 1 })),
  },
  { slug: 'tara-jewels', hoursAgo: 50, products: [{ position: 0, quantity: 1 }] },
  { slug: 'mithai-ghar', hoursAgo: 75, products: [{ position: 1, quantity: 3 }] },
  { slug: 'hilltop-coffee', hoursAgo: 100, products: [{ position: 0, quantity: 2 }] },
  { slug: 'leaf-and-kettle', hoursAgo: 200, products: [{ position: 0, quantity: 1 }] },
  { slug: 'loom-and-light', hoursAgo: 400, products: [{ position: 1, quantity: 1 }] },
  { slug: 'banjara-baskets', hoursAgo: 900, products: [{ position: 0, quantity: 4 }] },
  { slug: 'kahani-books', hoursAgo: 3000, products: [{ position: 0, quantity: 1 }] },
  { slug: 'phool-gali', hoursAgo: 10_000, products: [{ position: 0, quantity: 1 }] },
];
