import type { ShopSeed } from './shopSeed.ts';
import { BEAUTY_SHOPS } from './shops/beauty.ts';
import { EDGE_SHOPS } from './shops/edges.ts';
import { FASHION_SHOPS } from './shops/fashion.ts';
import { FOOD_SHOPS } from './shops/food.ts';
import { HOME_SHOPS } from './shops/home.ts';
import { MAKER_SHOPS } from './shops/makers.ts';

export const SHOPS: readonly ShopSeed[] = [
  ...HOME_SHOPS,
  ...FASHION_SHOPS,
  ...FOOD_SHOPS,
  ...BEAUTY_SHOPS,
  ...MAKER_SHOPS,
  ...EDGE_SHOPS,
];
