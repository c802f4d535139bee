import { useReactiveVar } from '@apollo/client/react';
import type { ApplyFilters } from '@fervola/components/filterSelection';
import { currentLocationVariable } from '@fervola/graphql/clientState';
import {
  GetCollectionsDetailDocument,
  type GetCollectionsDetailQuery,
  type GetCollectionsDetailQueryVariables,
} from '@fervola/graphql/generated/getCollectionsDetail';
import { mergeFn } from '@fervola/graphql/graphQLCache';
import { localizedString } from '@fervola/graphql/localization';
import { useOnDemandQuery } from '@fervola/graphql/useOnDemandQuery';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { getMetaMap, type LinkParams, parseUrl } from '@fervola/shell/deeplinks';
import { showToast } from '@fervola/shell/toast';
import { getFilterObject } from '@fervola/shell/utilities/getFilterObject';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type CachedHeaderData, type Collection, cacheHeader } from '../logic/collectionRow';

/** What is asked for, beside filters and sort. */
type Place = { collectionId: string; tags: string | null; metaMap: LinkParams };
/** The last answer; null when there is no such collection. */
type Stored = { collection: Collection | null; place: Place };

const addPage = (all: GetCollectionsDetailQuery, page: GetCollectionsDetailQuery) => ({
  ...page,
  getCollectionsDetail: mergeFn(all.getCollectionsDetail ?? undefined, page.getCollectionsDetail ?? {}, {
    args: { pageOffset: true },
  }) as Collection,
});

/** A collection's rows, page by page, and the siblings that can take its place on the page. */
export function useCollection(
  routeId: string,
  routeTags: string | null,
  onAnswer: (collection: Collection | null) => void,
) {
  const location = useReactiveVar(currentLocationVariable);
  const latitude = Number(location.latitude) || undefined;
  const longitude = Number(location.longitude) || undefined;

  const [place, setPlace] = useState<Place>(() => ({
    collectionId: routeId,
    tags: routeTags,
    metaMap: getMetaMap(AppGlobals.currentDeeplink),
  }));
  const [stored, setStored] = useState<Stored>();
  const [header, setHeader] = useState<CachedHeaderData>({});
  const [restaurantCount, setRestaurantCount] = useState<number | null>(0);
  const [isNextPage, setIsNextPage] = useState(false);
  const chosen = useRef<Pick<GetCollectionsDetailQueryVariables, 'filters' | 'sort'>>({
    filters: null,
    sort: null,
  });

  const { run, loadMore, loading, error } = useOnDemandQuery(
    GetCollectionsDetailDocument,
    ({ getCollectionsDetail: collection }) => {
      setStored({ collection, place });
      setHeader(known => cacheHeader(known, collection));
      // The pages that follow say how many they hold themselves.
      if (!isNextPage) setRestaurantCount(collection?.restaurantCount ?? null);
      onAnswer(collection);
    },
    addPage,
  );

  function ask(wanted: Place, isFiltered: 0 | 1) {
    setPlace(wanted);
    setIsNextPage(false);
    const narrowed = isFiltered ? chosen.current : { filters: null, sort: null };
    run({ latitude, longitude, ...wanted, ...narrowed, isFiltered, pageOffset: null });
  }

  const open = useEffectEvent(() => {
    if (stored && routeId === place.collectionId) return;
    setStored(undefined);
    setHeader({});
    ask({ ...place, collectionId: routeId }, 0);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a link may lead from one collection to another.
  useEffect(() => open(), [routeId]);

  /** The former rows are still there: the diner goes on with them, and hears why. */
  const takeBack = useEffectEvent(() => {
    if (!stored) return;
    setPlace(stored.place);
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
    const first = { tags: null, filters: null, sort: null, isFiltered: 0 };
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
    hasFailed: !!error && !loading,
    retry: () => ask({ ...place, collectionId: routeId }, 0),
    applyCollectionFilters,
    showSibling,
    loadNextPage,
  };
}
