import type { GetCollectionsDetailQuery } from '@fervola/graphql/generated/getCollectionsDetail';

type Items<List> = List extends readonly (infer Item)[] ? NonNullable<Item> : never;
export type Collection = NonNullable<GetCollectionsDetailQuery['getCollectionsDetail']>;
type ServerRow = Items<Collection['data']>;

/** What the page shows above the rows counts as a row of its own. */
export type CollectionRow = ServerRow | { __typename: 'CollectionMasthead' };
export type CollectionRowOf<Name extends CollectionRow['__typename']> = Extract<
  CollectionRow,
  { __typename: Name }
>;

type Carousel = NonNullable<NonNullable<Collection['collectionCarousel']>['data']>;
export type SiblingCollection = Items<NonNullable<Carousel['imageGridCards']>['info']>;

/** The details of the collection in view, and the siblings of the first one, which stay as its tabs. */
export type CachedHeaderData = {
  headerData?: NonNullable<Collection['collectionHeader']>['data'];
  carouselData?: SiblingCollection[];
  collectionDetailHeader?: Carousel['header'];
  backendStyle?: Carousel['style'];
};

export const rowsOf = (collection?: Collection | null): CollectionRow[] => [
  { __typename: 'CollectionMasthead' },
  ...(collection?.data ?? []).filter(row => row !== null),
];

export const isFilterRow = (row: CollectionRow): row is CollectionRowOf<'InlineViewFilterSortWidget'> =>
  row.__typename === 'InlineViewFilterSortWidget';
export const isRestaurantRow = (row?: CollectionRow): row is CollectionRowOf<'MervanYelvoRestaurant'> =>
  row?.__typename === 'MervanYelvoRestaurant';
export const isTicketRow = (row: CollectionRow) => row.__typename === 'MervanYelvoRestaurantTicketInfo';

export function cacheHeader(cached: CachedHeaderData, collection?: Collection | null): CachedHeaderData {
  const headerData = collection?.collectionHeader?.data ?? cached.headerData;
  if (cached.carouselData) return { ...cached, headerData };
  const { header, style, imageGridCards } = collection?.collectionCarousel?.data ?? {};
  return {
    headerData,
    carouselData: imageGridCards?.info?.filter(card => card !== null),
    collectionDetailHeader: header,
    backendStyle: style,
  };
}
