import { ErrorComponent } from '@fervola/components/ErrorComponent';
import type { SearchSuggestionsQuery } from '@fervola/graphql/generated/searchSuggestions';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { usePageLoadLogging } from '@fervola/shell/analytics/usePageLoadLogging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { VIEWABILITY_CONFIG, WINDOW_HEIGHT } from '@fervola/shell/constants';
import { SEARCH_RESULT_TYPE } from '@fervola/shell/enumerations';
import { type ComponentType, memo, useMemo, useRef, useState } from 'react';
import { FlatList, type ListViewToken, StyleSheet } from 'react-native';
import type { Suggestion } from '../data/useSearchSuggestions';
import { searchIds } from '../logic/searchIds';
import { SuggestionRow, type SuggestionRowProps, SuggestionRowV2 } from './SuggestionRow';
import { SuggestionShimmer } from './SuggestionShimmer';

type Props = {
  /** The text that the suggestions belong to. */
  searchQuery: string;
  searchSuggestions?: SearchSuggestionsQuery;
  isLoading: boolean;
  error: unknown;
  retry: (searchQuery: string) => void;
  onPress: (item: Suggestion) => void;
  /** The text that the diner typed. */
  searchKeyword: string;
};

const { SEARCH_LANDING, SEARCH_EXPLORATION, SEARCH_SUGGESTION } = LOG_SCREEN_NAME;

const isRestaurant = (item?: Suggestion) => item?.type === SEARCH_RESULT_TYPE.RESTAURANT;

export const SuggestionList = memo(function SuggestionList(props: Props) {
  usePageLoadLogging(SEARCH_SUGGESTION, props.searchSuggestions?.searchSuggestions?.data, props.error);
  return <Suggestions {...props} Row={SuggestionRow} />;
});

export const SuggestionListV2 = memo(function SuggestionListV2(props: Props) {
  return <Suggestions {...props} Row={SuggestionRowV2} />;
});

function Suggestions(props: Props & { Row: ComponentType<SuggestionRowProps> }) {
  const { searchQuery, searchSuggestions, isLoading, error, retry, Row } = props;
  const { title } = useUpdatedLocalization('SEARCH.ErrorMessage');
  const answer = searchSuggestions?.searchSuggestions;
  const rows = useMemo(() => answer?.data?.filter(item => item !== null), [answer]);

  // A ref, as the list keeps its first handlers and so draws no row anew while the diner types.
  const latest = useRef({ ...props, rows });
  latest.current = { ...props, rows };
  const [handlers] = useState(() => {
    function pick(item: Suggestion, index: number) {
      const { onPress, searchKeyword: query } = latest.current;
      onPress(item);
      const { name, id, type } = item;
      const context = convertJsonToString({ name, id, type, query, ...requestIds() });
      logClickEvent(EVENTS.SUGGESTION_CLICK, {
        screen: SEARCH_LANDING,
        position: getPosition(index),
        context,
      });
    }

    function tellSeen({ changed: [first] }: { changed: ListViewToken[] }) {
      if (!first) return;
      const item: Suggestion = first.item;
      const value = isRestaurant(item)
        ? { restuarantdID: item.id, locality: item.name, cuisine: null }
        : { restuarantdID: null, locality: null, cuisine: item.name };
      const context = convertJsonToString({ query: latest.current.searchQuery, ...requestIds() });
      const position = getPosition(first.index);
      const event = EVENTS.SEARCH_SUGGEST_SCROLL(convertJsonToString(value));
      logImpression(event, { screen: SEARCH_EXPLORATION, position, context });
    }

    const requestIds = () => ({
      requestId: latest.current.searchSuggestions?.searchSuggestions?.requestId,
      ...searchIds(),
    });

    const renderItem = ({ item, index }: { item: Suggestion; index: number }) => (
      <Row
        item={item}
        index={index}
        isFirstRestaurant={isRestaurant(item) && !isRestaurant(latest.current.rows?.[index - 1])}
        onPress={pick}
      />
    );
    return { renderItem, onViewableItemsChanged: tellSeen };
  });

  if (isLoading) return <SuggestionShimmer />;
  if (error) {
    return (
      <ErrorComponent handleClick={() => retry(searchQuery)} containerStyle={[styles.page, styles.nothing]} />
    );
  }
  if (searchSuggestions && !rows?.length) {
    return (
      <ErrorComponent
        title={title}
        description=""
        hasButton={false}
        isSearchError
        containerStyle={[styles.page, styles.nothing]}
      />
    );
  }
  return (
    <FlatList
      data={rows}
      {...handlers}
      keyExtractor={placeOf}
      viewabilityConfig={VIEWABILITY_CONFIG}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.page, styles.list]}
    />
  );
}

const placeOf = (_: Suggestion, index: number) => String(index);

const styles = StyleSheet.create({
  page: { minHeight: WINDOW_HEIGHT - 170 },
  list: { paddingHorizontal: 16, paddingTop: 16 },
  // Keeps the message clear of the keyboard.
  nothing: { justifyContent: 'flex-start', paddingTop: 16 },
});
