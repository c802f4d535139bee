import { SHOPPERS, type ShopperSeed } from '../services/seeds/shoppers.ts';
import { PLACES, type Place } from './host/places';

const APPS = ['storefront', 'fervola', 'gallery'] as const;
export type PreviewApp = (typeof APPS)[number] | 'store';

/** A store's own web page has an address of its own, and so its own storage; the bank leads back there. */
const [, slug, world] = location.hostname.match(/^([^.]+)(?:\.([^.]+))?\.localhost$/) ?? [];
export const storePage = slug ? { slug, world } : null;

/** What the page's address chooses; every parameter may be left out. */
type PreviewSettings = {
  app: PreviewApp;
  /** Nobody when the host has a guest. */
  shopper: ShopperSeed | null;
  /** `user=none`: the app runs without a host, so its own login is reached. */
  hasHost: boolean;
  /** `headers=none`: the host is there but tells the app nothing of its session. */
  hasHeaders: boolean;
  /** The link that the host opens the app with. */
  url: string;
  place: Place;
  theme: 'light' | 'dark';
  /** The services keep one state of their data for each world. */
  world: string;
  /** Names of the host's feature flags that are on, for the dining-out app. */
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
    world: storePage?.world ?? query.get('world') ?? 'default',
    flags: query.get('flags')?.split(',') ?? [],
  };
}

export const settings = readSettings(location.search);
