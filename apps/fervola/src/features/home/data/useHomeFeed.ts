import type { ApplyFilters } from '@fervola/components/filterSelection';
import { dinerVariable } from '@fervola/graphql/ApolloContext';
import { type HomeBaseQuery, useHomeBaseLazyQuery } from '@fervola/graphql/generated/homeBase';
import { type HomeListingQuery, useHomeListingLazyQuery } from '@fervola/graphql/generated/homeListing';
import { useOnDemandQuery } from '@fervola/graphql/useOnDemandQuery';
import { refreshBrenzoHome } from '@fervola/shell/host/hostBridge';
import type { HostLocation } from '@fervola/shell/host/MervanYelvoNativeModule';
import { getFilterObject } from '@fervola/shell/utilities/getFilterObject';
import { afterInteractions } from '@platform/afterInteractions';
import { useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { placeOf, readHomeAhead, takeHomeAhead } from './homeAhead';

// These answers are large: to file them in the cache and read them again would hold up the first drawing.
const takeLatest = (_: HomeBaseQuery, answer: HomeBaseQuery) => answer;
const appendPage = (all: HomeListingQuery, page: HomeListingQuery): HomeListingQuery => ({
  ...page,
  homeListing: page.homeListing
    ? { ...page.homeListing, data: [...(all.homeListing?.data ?? []), ...(page.homeListing.data ?? [])] }
    : all.homeListing,
});

/** What the server has for a place: the home's own widgets, then the restaurants page by page. */
export function useHomeFeed(location: Partial<HostLocation>) {
  const { latitude, longitude } = placeOf(location);
  const place = useMemo(() => ({ latitude, longitude }), [latitude, longitude]);
  const [isNextPage, setIsNextPage] = useState(false);
  const [ahead, setAhead] = useState(() => readHomeAhead(place));
  const isFirst = useRef(true);
  const base = useOnDemandQuery(useHomeBaseLazyQuery, () => loadListing(), takeLatest, ahead?.answer);
  const listing = useOnDemandQuery(useHomeListingLazyQuery, undefined, appendPage);
  const lastListing = useRef<Parameters<typeof listing.run>[0]>(place);

  function loadBase() {
    if (latitude && longitude) base.run(place);
    refreshBrenzoHome();
  }

  const { run } = listing;
  const runListing = useCallback(
    (variables: typeof lastListing.current) => {
      lastListing.current = variables;
      setIsNextPage(false);
      run(variables);
    },
    [run],
  );

  /** A new place begins without the filters of the last one. */
  const loadListing = useEffectEvent(() => runListing(place));

  // biome-ignore lint/correctness/useExhaustiveDependencies: the place is what counts.
  useEffect(() => {
    // It may have come while the page was being drawn.
    const taken = isFirst.current ? takeHomeAhead(place) : undefined;
    isFirst.current = false;
    if (!taken) return loadBase();
    setAhead(taken);
    refreshBrenzoHome();
    const cancelListing = afterInteractions(loadListing);
    // The client asks anew only what a screen has asked.
    const forget = dinerVariable.onNextChange(loadBase);
    return () => {
      cancelListing();
      forget();
    };
  }, [place]);

  // The restaurants don't need the widgets above them.
  useEffect(() => {
    if (base.error) loadListing();
  }, [base.error]);

  const applyFilters: ApplyFilters = useCallback(
    (selected, sort) => {
      const filters = getFilterObject(selected);
      const isFiltered = Object.keys(filters).length ? 1 : 0;
      runListing({ ...place, pageOffset: null, isFiltered, sort, filters });
    },
    [runListing, place],
  );

  function loadNextPage() {
    const pageOffset = listing.data?.homeListing?.pageOffset;
    if (!pageOffset || listing.loading || base.loading) return;
    setIsNextPage(true);
    const { nextOffset, widgetOffsetJson } = pageOffset;
    listing.loadMore({ ...place, pageOffset: { nextOffset, widgetOffsetJson } });
  }

  return {
    hasBackdrop: !!ahead?.hasBackdrop,
    base: base.data?.homeBase,
    baseError: base.error,
    isBaseLoading: base.loading,
    // The restaurants of the last place are none of the next.
    listing: base.loading ? undefined : listing.data?.homeListing,
    listingError: listing.error,
    isListingLoading: listing.loading,
    isNextPage,
    hasPageFailed: listing.hasPageFailed,
    loadBase,
    retryListing: () => runListing(lastListing.current),
    applyFilters,
    loadNextPage,
  };
}
