import { SHOPPERS, type ShopperSeed } from '../services/seeds/shoppers.ts';
import { PLACES, type Place } from './host/places';

const APPS = ['storefront', 'fervola', 'gallery'] as const;
export type PreviewApp = (typeof APPS)[number] | 'store';

/** A store's own web page has its own host name, and so its own storage; the bank returns to it. */
const [, slug, world] = location.hostname.match(/^([^.]+)(?:\.([^.]+))?\.localhost$/) ?? [];
export const storePage = slug ? { slug, world } : null;

/** The settings in the page's address; all parameters are optional. */
type PreviewSettings = {
  app: PreviewApp;
  /** Null for a guest. */
  shopper: ShopperSeed | null;
  /** `user=none`: there is no host, so the app shows its own login. */
  hasHost: boolean;
  /** `headers=none`: the host sends the app nothing about its session. */
  hasHeaders: boolean;
  /** The link that the host opens the app with. */
  url: string;
  place: Place;
  theme: 'light' | 'dark';
  /** How much larger than usual the phone draws texts. */
  textSize: number;
  /** The services keep separate data for each world. */
  world: string;
  /** The host's feature flags that are switched on, for the dining-out app. */
  flags: string[];
};

export function readSettings(search: string): PreviewSettings {
  const query = new URLSearchParams(search);
  const user = query.get('user') ?? 'meera';
  const theme = query.get('theme') ?? (matchMedia('(prefers-color-scheme: dark)').matches ? 'dark' : 'light');
  return {
    app: storePage ? 'store' : (APPS.find(app => app === query.get('app')) ?? 'storefront'),
    shopper: SHOPPERS.find(({ id }) => id === user) ?? null,
    hasHost: user !== 'none',
    hasHeaders: user !== 'none' && query.get('headers') !== 'none',
    url: query.get('url') ?? '',
    place: PLACES.find(({ id }) => id === query.get('place')) ?? (PLACES[0] as Place),
    theme: theme === 'dark' ? 'dark' : 'light',
    textSize: Number(query.get('text')) || 1,
    world: storePage?.world ?? query.get('world') ?? 'default',
    flags: query.get('flags')?.split(',') ?? [],
  };
}

export const settings = readSettings(location.search);
