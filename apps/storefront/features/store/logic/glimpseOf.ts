/** Media ids, but for the texts. */
export type StoreGlimpse = { name?: string; categories?: string[]; logo?: string; cover?: string };

/** The places where answers of different kinds put the same facts. */
type Told = {
  slug?: string;
  cta?: { type?: string; link?: string } | null;
  name?: string;
  storeName?: string;
  /** With these a card shows the store itself, else something that it offers. */
  storeId?: string;
  title?: string;
  image?: string;
  categories?: string[];
  brandImage?: string;
  brandImageId?: string;
  storeLogo?: string;
  /** The store's cover, but on a card that shows an offer. */
  backgroundImage?: string;
  settings?: { brandImageId?: string; backgroundImageId?: string } | null;
};

/** What an answer of the server tells in passing of the store with this slug: in a feed, a list, on a product. */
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
      // On a product they are the product's own.
      if (!told.storeName && Array.isArray(told.categories)) glimpse.categories ??= told.categories;
    }
    for (const part of Object.values(value)) look(part);
  }

  look(answer);
  return glimpse.name ? glimpse : undefined;
}
