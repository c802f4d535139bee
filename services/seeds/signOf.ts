import type { Sign } from '../media/art/picture.ts';
import { SHOPS } from './shops.ts';

const signs = new Map(SHOPS.map(({ slug, name, color }) => [slug, { name, color }]));

/** The name on a shop's sign; for an unknown business it is made of the id. */
export const signOf = (slug: string): Sign => signs.get(slug) ?? { name: slug.replaceAll(/[-_]/g, ' ') };
