export type GlimpsedRestaurant = { name?: string | null; locality?: string | null; picture?: string | null };

const MOST = 50;
const glimpsed = new Map<string, GlimpsedRestaurant>();

/** What a tile shows of a restaurant whose page opens now; the page begins with it. */
export function rememberGlimpse(id: string, restaurant: GlimpsedRestaurant) {
  glimpsed.delete(id);
  glimpsed.set(id, restaurant);
  const [oldest] = glimpsed.keys();
  if (glimpsed.size > MOST && oldest) glimpsed.delete(oldest);
}

export const glimpseOf = (id?: string) => (id === undefined ? undefined : glimpsed.get(id));
