import { useReactiveVar } from '@apollo/client/react';
import type { ApplyFilters } from '@fervola/components/filterSelection';
import { currentLocationVariable } from '@fervola/graphql/clientState';
import {
  type GetCollectionsDetailQuery,
  type GetCollectionsDetailQueryVariables,
  useGetCollectionsDetailLazyQuery,
} from '@fervola/graphql/generated/getCollectionsDetail';
import { mergeFn } from '@fervola/graphql/graphQLCache';
import { localizedString } from '@fervola/graphql/localization';
import { useOnDemandQuery } from '@fervola/graphql/useOnDemandQuery';
import { getMetaMap, type LinkParams, parseUrl, withoutFilters } from '@fervola/shell/deeplinks';
import { showToast } from '@fervola/shell/toast';
import { getFilterObject } from '@fervola/shell/utilities/getFilterObject';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type CachedHeaderData, type Collection, cacheHeader } from '../logic/collectionRow';
import type { CollectionInfo } from '../logic/layoutCard';

/** What is asked for, apart from filters and sort. */
type Place = { collectionId: string; tags: string | null; metaMap: LinkParams };
type Chosen = Pick<GetCollectionsDetailQueryVariables, 'filters' | 'sort'>;
/** The last answer, null when there is no such collection, and the request that it answers. */
type Stored = { collection: Collection | null; place: Place; chosen: Chosen };

/** What the link to the collection says, with its whole query and the place where it stood. */
export type CollectionParams = { collectionId: string; collectionInfo?: CollectionInfo };

const NOTHING: Chosen = { filters: null, sort: null };

function placeOf({ collectionId, collectionInfo: _, ...link }: CollectionParams): Place {
  const { screen, ...query }: LinkParams = link;
  return { collectionId, tags: query.tags ?? null, metaMap: withoutFilters(query) };
}

const addPage = (all: GetCollectionsDetailQuery, page: GetCollectionsDetailQuery) => ({
  ...page,
  getCollectionsDetail: mergeFn(all.getCollectionsDetail ?? undefined, page.getCollectionsDetail ?? {}, {
    args: { pageOffset: true },
  }) as Collection,
});

/** A collection's rows, page by page, and the related collections that can replace it on the page. */
export function useCollection(params: CollectionParams, onAnswer: (collection: Collection | null) => void) {
  const location = useReactiveVar(currentLocationVariable);
  const latitude = Number(location.latitude) || undefined;
  const longitude = Number(location.longitude) || undefined;

  const [place, setPlace] = useState(() => placeOf(params));
  const [stored, setStored] = useState<Stored>();
  const [header, setHeader] = useState<CachedHeaderData>({});
  const [restaurantCount, setRestaurantCount] = useState<number | null>(0);
  const [isNextPage, setIsNextPage] = useState(false);
  const chosen = useRef(NOTHING);

  const { run, loadMore, loading, error, hasPageFailed } = useOnDemandQuery(
    useGetCollectionsDetailLazyQuery,
    ({ getCollectionsDetail: collection }) => {
      setStored({ collection, place, chosen: chosen.current });
      setHeader(known => cacheHeader(known, collection));
      // Later pages give only the number of their own restaurants.
      if (!isNextPage) setRestaurantCount(collection?.restaurantCount ?? null);
      onAnswer(collection);
    },
    addPage,
  );

  function ask(wanted: Place, isFiltered: 0 | 1) {
    setPlace(wanted);
    setIsNextPage(false);
    const narrowed = isFiltered ? chosen.current : NOTHING;
    run({ latitude, longitude, ...wanted, ...narrowed, isFiltered, pageOffset: null });
  }

  const open = useEffectEvent(() => {
    if (stored && params.collectionId === place.collectionId) return;
    setStored(undefined);
    setHeader({});
    ask(placeOf(params), 0);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a link leads back to its collection from a sibling.
  useEffect(() => open(), [params]);

  /** After a failure, shows the former rows again and says why. */
  const takeBack = useEffectEvent(() => {
    if (!stored) return;
    setPlace(stored.place);
    chosen.current = stored.chosen;
    showToast(localizedString('ERROR.DEFAULT_ERROR_TITLE'), 'error');
  });
  useEffect(() => {
    if (error) takeBack();
  }, [error]);

  const apply = useRef<ApplyFilters>(() => {});
  apply.current = (selected, sort) => {
    chosen.current = { filters: getFilterObject(selected), sort: sort ?? chosen.current.sort };
    ask(place, 1);
  };
  const applyCollectionFilters: ApplyFilters = useCallback((...choice) => apply.current(...choice), []);

  function showSibling(collectionId: string, link: string) {
    if (collectionId === place.collectionId) return;
    ask({ collectionId, tags: parseUrl(link).queryParams.tags ?? null, metaMap: getMetaMap(link) }, 1);
  }

  function loadNextPage() {
    const pageOffset = stored?.collection?.pageOffset;
    if (loading || !pageOffset) return;
    setIsNextPage(true);
    const { nextOffset, widgetOffsetJson } = pageOffset;
    // The offset carries the filters.
    const first = { tags: null, ...NOTHING, isFiltered: 0 };
    loadMore({ latitude, longitude, ...place, ...first, pageOffset: { nextOffset, widgetOffsetJson } });
  }

  return {
    collectionId: place.collectionId,
    /** Undefined until there is an answer, null when there is no such collection. */
    collection: stored?.collection,
    header,
    restaurantCount,
    isLoading: loading,
    isNextPage: loading && isNextPage,
    hasPageFailed,
    hasFailed: !!error && !loading,
    retry: () => ask(placeOf(params), 0),
    applyCollectionFilters,
    showSibling,
    loadNextPage,
  };
}
