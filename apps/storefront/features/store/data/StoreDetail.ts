import { ApiError } from '@storefront/shell/api/ApiError';
import { dataOf } from '@storefront/shell/api/dataOf';
import { StoreEndpoint } from '@storefront/shell/api/endpoints';
import { fillEndpoint } from '@storefront/shell/api/fillEndpoint';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { readRecords } from '@storefront/shell/api/readRecords';
import { defineEndpoint } from '@storefront/shell/dataCache/defineEndpoint';
import { Entity } from '@storefront/shell/dataCache/Entity';

export type StoreAddress = {
  address?: string;
  locality?: string;
  city?: string;
  state?: string;
  country?: string;
  postalCode?: string;
  lat?: number;
  lng?: number;
};

export type DeliveryConfig = {
  enabled?: boolean;
  deliveryFeeType?:
    | 'FREE_DELIVERY'
    | 'FREE_DELIVERY_ABOVE_BASE_AMOUNT'
    | 'FLAT_RATE_DELIVERY'
    | 'PER_KM_RATE_DELIVERY';
  /** Rupees. */
  baseAmount?: number;
};

export type StoreCoupon = {
  code: string;
  type?: string;
  discountPercent?: number;
  maxDiscountAmount?: number;
  minOrderValue?: number;
  deliveryType?: 'INTRA' | 'INTER';
  /** Whether the offer is meant for this shopper. */
  segmentedOffer?: boolean;
};

export type StoryHighlight = {
  id: string;
  title: string;
  coverImage?: string;
  stories: {
    id: string;
    createdAt: number;
    media: { type: string; mediaId: string };
    /** The products' ids. */
    products?: string[];
  }[];
};

export type StoreSettings = {
  /** As the seller typed it, usually "#" and six digits. */
  brandColor?: string;
  brandImageId?: string;
  backgroundImageId?: string;
  /** Whether the store takes orders. */
  online?: boolean;
  storeBio?: string;
  /** In days. */
  dispatchTime?: { min: number; max: number };
  returnPolicy?: string;
  returnSettings?: { enabled?: boolean; duration?: number; unit?: string };
  workingHours?: string;
  email?: string;
  mobile?: string;
  showBusinessNumber?: boolean;
  showPerformanceMetrics?: boolean;
};

export type StoreRecord = {
  storeId: string;
  name: string;
  /** The slug, which a store domain turns into the store's address. */
  slug: string;
  /** False when the store has closed for good. */
  enabled: boolean;
  verified: boolean;
  settings: StoreSettings;
  highlights: StoryHighlight[];
  categories?: string[];
  badges?: { badgeType?: string }[];
  address?: StoreAddress | null;
  interDeliveryConfig?: DeliveryConfig | null;
  intraDeliveryConfig?: DeliveryConfig | null;
  deliveryInfoViewEnabled?: boolean;
  layoutConfig?: { listing?: 'LIST' | 'GRID' | 'FULL' } | null;
  coupons?: StoreCoupon[];
  followersCount?: number;
  performanceMetrics?: {
    rating?: number;
    ratingsCount?: number;
    orders?: number;
    followers?: number;
  } | null;
  socialMetrics?: {
    type: string;
    header?: string | number;
    subtext?: string;
    url?: string;
    logo?: string;
    priority?: number;
  }[];
  /** The server's experiments with this shopper. */
  userMetadata?: { userExperiments?: { saveLaterXpVariant?: string; isSfXpEnabled?: boolean } | null } | null;
  /** Decides the store's domain. */
  storeVersion?: string;
  storeBlockInfo?: { blocked?: boolean; blockType?: string } | null;
  facebookAdsUserDetails?: {
    metaPixelId?: string;
    adsAccountId?: string;
    enableEventCapture?: boolean;
    accessToken?: string;
  } | null;
};

export const StoreEntity = new Entity<StoreRecord>({
  name: 'Store',
  id: ({ storeId }) => storeId,
  defaults: {
    storeId: '0',
    name: '',
    slug: '',
    enabled: false,
    verified: false,
    settings: {},
    highlights: [],
  },
});

type StoreRequest = { slug: string; params?: Record<string, string> };

const FETCH_FAILED = 'Could not fetch store info';

const withWholeStories = (highlight: StoryHighlight): StoryHighlight => ({
  ...highlight,
  stories: readRecords(highlight.stories).filter(({ media }) => media),
});

export async function fetchStoreInfo({ slug, params }: StoreRequest): Promise<StoreRecord> {
  const endpoint = fillEndpoint(`${StoreEndpoint}/{%%storeSlug%%}`, { storeSlug: slug });
  const response = await getApiClient().get<StoreRecord>({ endpoint, queryParams: params });
  const store = dataOf(response, FETCH_FAILED);
  // Without this check the defaults would describe a closed store.
  if (!store.storeId) throw new ApiError(FETCH_FAILED);
  return {
    ...store,
    highlights: readRecords(store.highlights).map(withWholeStories),
    coupons: readRecords(store.coupons, ({ code }) => code),
  };
}

/** A store by its slug. Take `params` from `useStoreParams`, as other ones make another cache entry. */
export const StoreDetail = defineEndpoint({
  name: 'StoreDetail',
  fetch: fetchStoreInfo,
  shape: StoreEntity,
});
