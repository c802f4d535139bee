import { getScreenNameAndProps } from '@fervola/shell/deeplinks';
import { handleNavigation } from '@fervola/shell/handleNavigation';

export type GlimpsedRestaurant = { name?: string | null; locality?: string | null; picture?: string | null };

const MOST = 50;
const glimpsed = new Map<string, GlimpsedRestaurant>();

/** Follows the link of a tile; the restaurant's page begins with what the tile shows. */
export function openRestaurant(link: string | null | undefined, restaurant: GlimpsedRestaurant) {
  const id = getScreenNameAndProps(link)?.extraProps.restaurantID;
  if (id) {
    glimpsed.delete(id);
    glimpsed.set(id, restaurant);
    const [oldest] = glimpsed.keys();
    if (glimpsed.size > MOST && oldest) glimpsed.delete(oldest);
  }
  handleNavigation(link);
}

export const glimpseOf = (id?: string) => (id === undefined ? undefined : glimpsed.get(id));
