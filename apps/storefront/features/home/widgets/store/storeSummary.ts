/** A store's details in a feed. */
export type StoreSummary = {
  id: string;
  slug: string;
  name: string;
  brandImage?: string;
  backgroundImage?: string;
  /** False when the store has closed for good. */
  enabled?: boolean;
  categories?: string[];
  followerCount?: number;
  badges?: { badgeType?: string }[];
  bio?: string;
  /** Set when the store delivers across the country. */
  interDeliveryConfigType?: string;
  address?: { city?: string };
  isStoreFollowed?: boolean;
};
