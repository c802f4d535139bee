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

// These answers are large: writing them to the cache and reading them back would delay the first drawing.
const takeLatest = (_: HomeBaseQuery, answer: HomeBaseQuery) => answer;
const appendPage = (all: HomeListingQuery, page: HomeListingQuery): HomeListingQuery => ({
  ...page,
  homeListing: page.homeListing
    ? { ...page.homeListing, data: [...(all.homeListing?.data ?? []), ...(page.homeListing.data ?? [])] }
    : all.homeListing,
});

/** The home's data for a place: its own widgets, then the restaurants page by page. */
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

  /** A new place starts without the filters of the last one. */
  const loadListing = useEffectEvent(() => runListing(place));

  // biome-ignore lint/correctness/useExhaustiveDependencies: the place is what counts.
  useEffect(() => {
    // The answer may have come while the page was being drawn.
    const taken = isFirst.current ? takeHomeAhead(place) : undefined;
    isFirst.current = false;
    if (!taken) return loadBase();
    setAhead(taken);
    refreshBrenzoHome();
    const cancelListing = afterInteractions(loadListing);
    // For another diner the client repeats only requests that a screen has made, not the one made ahead.
    const forget = dinerVariable.onNextChange(loadBase);
    return () => {
      cancelListing();
      forget();
    };
  }, [place]);

  // Restaurants are fetched without waiting for the widgets above them.
  useEffect(() => {
    if (base.error) loadListing();
  }, [base.error]);

  const applyFilters: ApplyFilters = useCallback(
    (selected, sort) => {
      const filters = getFilterObject(selected);
      const isFiltered = Object.keys(filters).length ? 1 : 0;
      // An open sheet of filters outlasts the place that it was opened for.
      const { latitude, longitude } = lastListing.current;
      runListing({ latitude, longitude, pageOffset: null, isFiltered, sort, filters });
    },
    [runListing],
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
    // Until the new place has its widgets, the listing still holds the last place's restaurants.
    listing: base.loading ? undefined : listing.data?.homeListing,
    listingError: listing.error,
    isListingLoading: listing.loading,
    isNextPage,
    hasPageFailed: listing.hasPageFailed && !base.loading,
    loadBase,
    retryListing: () => runListing(lastListing.current),
    applyFilters,
    loadNextPage,
  };
}
