/** `logo` and `cover` are media ids. */
export type StoreGlimpse = { name?: string; categories?: string[]; logo?: string; cover?: string };

/** The names under which different answers hold the same facts. */
type Told = {
  slug?: string;
  cta?: { type?: string; link?: string } | null;
  name?: string;
  storeName?: string;
  /** A card with `storeId` and `title` shows the store itself; any other shows one of its products. */
  storeId?: string;
  title?: string;
  image?: string;
  categories?: string[];
  brandImage?: string;
  brandImageId?: string;
  storeLogo?: string;
  /** The store's cover, except on a card that shows a product. */
  backgroundImage?: string;
  settings?: { brandImageId?: string; backgroundImageId?: string } | null;
};

/**
 * Collects what any answer of the server, such as a feed or a product, contains about the store with this
 * slug.
 */
export function glimpseOf(slug: string, answer: unknown): StoreGlimpse | undefined {
  const glimpse: StoreGlimpse = {};

  function look(value: unknown) {
    if (typeof value !== 'object' || value === null) return;
    const told = value as Told;
    const isRecord = told.slug === slug;
    if (isRecord || (told.cta?.type === 'STORE_HOME' && told.cta.link === slug)) {
      const card = told.storeId && told.title ? told : {};
      glimpse.name ||= told.storeName ?? told.name ?? card.title;
      glimpse.logo ||=
        told.brandImage ?? told.brandImageId ?? told.storeLogo ?? told.settings?.brandImageId ?? card.image;
      glimpse.cover ||= (isRecord ? told : card).backgroundImage ?? told.settings?.backgroundImageId;
      // Only a store's record counts, as a product has categories of its own.
      if (!told.storeName && Array.isArray(told.categories)) glimpse.categories ??= told.categories;
    }
    for (const part of Object.values(value)) look(part);
  }

  look(answer);
  return glimpse.name ? glimpse : undefined;
}
