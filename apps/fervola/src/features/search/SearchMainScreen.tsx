import { useReactiveVar } from '@apollo/client/react';
import { FvPageWrapper } from '@fervola/components/FvPageWrapper';
import { SearchInput } from '@fervola/components/SearchInput';
import { openRestaurant } from '@fervola/features/restaurant/data/glimpsedRestaurants';
import { proxyConfigVariable } from '@fervola/graphql/clientState';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { getScreenNameAndProps } from '@fervola/shell/deeplinks';
import { SEARCH_SOURCE } from '@fervola/shell/enumerations';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { getLengthOfRoutes, goBack, navigateToScreen, resetNavigation } from '@fervola/shell/navigation';
import { useIsInFront } from '@platform/useIsInFront';
import { getFocusedRouteNameFromRoute, type RouteProp } from '@react-navigation/native';
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { SearchStackNavigator } from './components/SearchStackNavigator';
import { type Suggestion, useSearchSuggestions } from './data/useSearchSuggestions';
import type { RecentSearch } from './logic/recentSearches';
import { searchIds } from './logic/searchIds';
import { nameOf, resultsOf, type SearchParams } from './logic/searchParams';
import { type ResultsHandle, SearchExplorationScreen } from './SearchExplorationScreen';
import { SearchLandingScreen } from './SearchLandingScreen';

type Props = { route: RouteProp<{ SearchMain?: SearchParams }> };

const { SearchMain, SearchLanding, SearchExploration } = AppRoutes.SearchScreens;
const DEFAULT_WAIT = 500;
const NO_PARAMS: SearchParams = {};

const openRecentSearch = ({ type, id, label }: RecentSearch) =>
  navigateToScreen(SearchMain, resultsOf(type, id, label));

/**
 * One search field over two screens: suggestions while the diner types, then the results for the picked one.
 */
export function SearchMainScreen({ route }: Props) {
  const { params = NO_PARAMS } = route;
  const source = params.source || SEARCH_SOURCE.LISTING;
  const texts = useUpdatedLocalization('SEARCH.PreSearch');
  const searchDebounceValue = useReactiveVar(proxyConfigVariable)?.searchDebounceValue;
  const [initialText] = useState(() => nameOf(params));
  const [searchKeyword, setSearchKeyword] = useState(initialText);
  const [searchEntityType, setSearchEntityType] = useState('');
  // Begins where the former diner was when another one takes over.
  const [initialScreen] = useState(() =>
    getFocusedRouteNameFromRoute(route) === SearchExploration ? SearchExploration : SearchLanding,
  );
  const [screen, setScreen] = useState<string>(initialScreen);
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const results = useRef<ResultsHandle>(null);

  // The results keep their params while the landing, which has none, lies over them.
  const [resultsParams, setResultsParams] = useState(params);
  if (params.screen === SearchExploration && params !== resultsParams) setResultsParams(params);
  const isInFront = useIsInFront();
  const shownResults = isInFront && screen === SearchExploration ? resultsParams : undefined;

  const wait = searchDebounceValue || DEFAULT_WAIT;
  const search = useSearchSuggestions(params, shownResults, source, initialText, wait);
  const { searchedValue, onSearchChange } = search;

  useEffect(() => {
    const frame = requestAnimationFrame(() => {
      if (params.screen === SearchLanding) input.current?.focus();
      else input.current?.blur();
    });
    return () => cancelAnimationFrame(frame);
  }, [params]);

  function type(text: string) {
    setSearchKeyword(text);
    onSearchChange(text);
  }

  function clear() {
    results.current?.callCrossClickedEvent(EVENTS.SEARCH_CROSS_CLICK);
    type('');
    search.handleClearSearch();
  }

  function leave() {
    if (screen === SearchExploration) {
      results.current?.callCrossClickedEvent(EVENTS.BACK_CLICK, source);
    } else {
      const context = convertJsonToString({ source, requestId: search.requestId, ...searchIds() });
      logClickEvent(EVENTS.BACK_CLICK, { screen, context });
      AppGlobals.fervolaSearchTrackingId = null;
    }
    goBack();
  }

  function onSuggestionPress({ type, id, name, imageId, cta }: Suggestion) {
    setSearchEntityType(type ?? '');
    if (AppGlobals.isNativeNavigated && getLengthOfRoutes() === 1) {
      const native = { ...resultsOf(type, id, name), isNativeNavigated: true, restaurantName: name };
      resetNavigation({ index: 0, routes: [{ name: SearchMain, params: native }] });
    } else if (getScreenNameAndProps(cta?.link)?.screenName === 'exploration') {
      handleNavigation(cta?.link, undefined, undefined, false, { name });
    } else {
      openRestaurant(cta?.link, { name, picture: imageId });
    }
  }

  const isPaying = source === SEARCH_SOURCE.PAYMENT;
  return (
    <FvPageWrapper safeAreaEdges={['top', 'bottom']}>
      <SearchStackNavigator
        initialScreen={initialScreen}
        onScreenChange={setScreen}
        header={() => (
          <View style={styles.header}>
            <SearchInput
              placeholder={isPaying ? texts.payment_search_placeholder : texts.search_input_placeholder}
              value={screen === SearchLanding ? searchKeyword : searchedValue}
              searchString={searchKeyword}
              screen={screen}
              onSearchChange={type}
              handleClearSearch={clear}
              handleBack={leave}
              searchInputRef={input}
            />
          </View>
        )}
        searchLanding={() => (
          <SearchLandingScreen
            searchQuery={search.debouncedSearchedValue}
            suggestions={search.searchSuggestions}
            isSuggestionsLoading={search.isLoading}
            suggestionsError={search.isError}
            retrySuggestions={search.retry}
            source={source}
            searchKeyword={searchKeyword}
            onSuggestionPress={onSuggestionPress}
            handleRecentSearch={openRecentSearch}
          />
        )}
        searchExploration={() => (
          <SearchExplorationScreen
            ref={results}
            params={resultsParams}
            placeHolderText={searchedValue}
            searchKeyword={searchKeyword}
            searchEntityType={searchEntityType}
          />
        )}
      />
    </FvPageWrapper>
  );
}

const styles = StyleSheet.create({ header: { paddingVertical: 8 } });
