import type { Sign } from '../media/art/picture.ts';
import { SHOPS } from './shops.ts';

const signs = new Map(SHOPS.map(({ slug, name, color }) => [slug, { name, color }]));

/** What stands on a shop's sign; another business is written as its id reads. */
export const signOf = (slug: string): Sign => signs.get(slug) ?? { name: slug.replaceAll(/[-_]/g, ' ') };
