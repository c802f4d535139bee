import { SERVICES_ORIGIN } from '../../scripts/settings.mjs';
import type { Dish, Restaurant } from './restaurants.ts';

/**
 * Paths on the media host, whose media service draws what a path names: `dishes/<dish>/…`, also as
 * `posters/…`, `rooms/…`, `menus/…`, `banners/<name>`, `icons/<name>`. With `cards` in the path, the picture
 * has round corners.
 */
const folder = 'v1712000000/fervola';

export const dishPicture = (dish: Dish, seed: string) => `${folder}/dishes/${dish}/${seed}.jpg`;
/** The dish is in the upper half, as text covers the lower one. */
export const posterPicture = (dish: Dish, seed: string) => `${folder}/dishes/${dish}/posters/${seed}.jpg`;
export const roomPicture = (seed: string) => `${folder}/rooms/${seed}.jpg`;
export const menuPage = (restaurant: Restaurant, page: number) =>
  `${folder}/menus/${restaurant.id}-${page}.jpg`;
export const banner = (name: string) => `${folder}/banners/${name}.jpg`;
export const icon = (name: string) => `${folder}/icons/${name}.png`;
/** A picture that stands alone on the page, with round corners. */
export const card = (picture: string) => picture.replace(/[^/]+$/, 'cards/$&');
export const clip = (name: string) => `${folder}/clips/${name}.mp4`;

/** The full address, for the few fields that the app loads without changes. */
export const addressOf = (path: string) => `${SERVICES_ORIGIN}/fervola-media/brenzo/image/upload/${path}`;

export const YELVO_LOGO = 'v1655812518/mervan_assets/Yelvo_logo.png';
export const YELVO_WHITE = 'v1667544505/fervola/yelvo_white.png';

export const image = (url: string, more: object = {}) => ({ type: 'IMAGE', url, ...more });

/** The first picture of tile and page, then the room, then the other dishes. */
export function picturesOf({ id, dishes }: Restaurant) {
  const [first = 'thali', ...others] = dishes;
  return [dishPicture(first, id), roomPicture(id), ...others.map(dish => dishPicture(dish, id))];
}
