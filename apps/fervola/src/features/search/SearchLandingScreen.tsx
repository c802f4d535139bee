import { useReactiveVar } from '@apollo/client/react';
import { ErrorComponent } from '@fervola/components/ErrorComponent';
import { useNativeBars } from '@fervola/components/FvStatusBar';
import { COLORS } from '@fervola/design/theme/colors';
import { usePayBillModal } from '@fervola/features/payment/usePayBillModal';
import { searchRxXp } from '@fervola/graphql/clientState';
import { usePreSearchLandingQuery } from '@fervola/graphql/generated/preSearchLanding';
import type { SearchSuggestionsQuery } from '@fervola/graphql/generated/searchSuggestions';
import { usePageLoadLogging } from '@fervola/shell/analytics/usePageLoadLogging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { FETCH_POLICY, ORDER_TYPE, SEARCH_RX_XP, STATUS_BAR_STYLE } from '@fervola/shell/constants';
import { SEARCH_RESULT_TYPE, SEARCH_SOURCE } from '@fervola/shell/enumerations';
import { withSplashRemoval } from '@fervola/shell/withSplashRemoval';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { PreSearchShimmer } from './components/PreSearchShimmer';
import { PreSearchWidget } from './components/PreSearchWidget';
import { RecentSearches } from './components/RecentSearches';
import { SuggestionList, SuggestionListV2 } from './components/SuggestionList';
import { pushRecentSearchToStore } from './data/useAsyncStorage';
import type { Suggestion } from './data/useSearchSuggestions';
import type { RecentSearch } from './logic/recentSearches';

type Props = {
  /** Empty while there is too little text for suggestions. */
  searchQuery: string;
  suggestions?: SearchSuggestionsQuery;
  isSuggestionsLoading: boolean;
  suggestionsError: unknown;
  retrySuggestions: (searchQuery: string) => void;
  source: string;
  /** The text that the diner typed. */
  searchKeyword: string;
  onSuggestionPress: (suggestion: Suggestion) => void;
  handleRecentSearch: (search: RecentSearch) => void;
};

/** Ideas for a search, then suggestions for the text that the diner types. */
export const SearchLandingScreen = withSplashRemoval(function SearchLandingScreen({
  searchQuery,
  suggestions,
  isSuggestionsLoading,
  suggestionsError,
  retrySuggestions,
  source,
  searchKeyword,
  onSuggestionPress,
  handleRecentSearch,
}: Props) {
  useNativeBars({ barStyle: STATUS_BAR_STYLE.DARK_CONTENT });
  const { data, loading, error, refetch } = usePreSearchLandingQuery({
    fetchPolicy: FETCH_POLICY,
    notifyOnNetworkStatusChange: true,
  });
  usePageLoadLogging(LOG_SCREEN_NAME.SEARCH_LANDING, data, error);
  const List = useReactiveVar(searchRxXp) === SEARCH_RX_XP.RN_NEW ? SuggestionListV2 : SuggestionList;

  const { payBill, progress } = usePayBillModal();

  function pick(suggestion: Suggestion) {
    Keyboard.dismiss();
    const { name, type, id, location } = suggestion;
    if (source === SEARCH_SOURCE.PAYMENT) {
      if (id) payBill({ restaurantId: id, name, locality: location, cartType: ORDER_TYPE.FERVOLA });
      return;
    }
    if (type !== SEARCH_RESULT_TYPE.RESTAURANT) pushRecentSearchToStore({ label: name ?? '', type, id });
    onSuggestionPress(suggestion);
  }

  if (loading) return <PreSearchShimmer />;
  return (
    <View testID="click_outside" style={styles.page}>
      {searchQuery ? (
        <View style={[styles.page, styles.suggestions]} onTouchStart={Keyboard.dismiss}>
          <List
            searchQuery={searchQuery}
            searchSuggestions={suggestions}
            isLoading={isSuggestionsLoading}
            error={suggestionsError}
            retry={retrySuggestions}
            searchKeyword={searchKeyword}
            onPress={pick}
          />
        </View>
      ) : (
        <ScrollView
          testID="scrollView"
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          onScrollBeginDrag={Keyboard.dismiss}
          contentContainerStyle={styles.content}
        >
          {source === SEARCH_SOURCE.LISTING && <RecentSearches handleRecentSearch={handleRecentSearch} />}
          {error && (
            <ErrorComponent containerStyle={styles.failed} handleClick={() => refetch().catch(() => {})} />
          )}
          {data?.preSearchLanding?.data?.map(
            // biome-ignore lint/suspicious/noArrayIndexKey: a widget is known by its place.
            (widget, index) => widget && <PreSearchWidget key={index} verticalPos={index} widget={widget} />,
          )}
        </ScrollView>
      )}
      {progress}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1 },
  failed: { flexBasis: 'auto', paddingVertical: 24 },
  suggestions: { backgroundColor: COLORS.light.background_Primary },
});
