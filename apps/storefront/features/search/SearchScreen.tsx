import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { SearchBarWidget } from '@storefront/features/home/SearchBarWidget';
import { isValidQueryForSearch, SEARCH_INPUT_HEIGHT } from '@storefront/features/home/searchQuery';
import type { RootRoutes } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SearchResultScreen } from './components/results/SearchResultScreen';
import { PSP_COPIES, SEARCH_COPIES } from './copies';
import { SEARCH_EVENTS } from './events';

type Props = NativeStackScreenProps<RootRoutes, 'Search'>;

const PAUSE_MS = 500;

/** Finds stores by their names. */
export function SearchScreen({ route, navigation }: Props) {
  const q = route.params?.q ?? '';
  const { value } = useTheme();
  const { top } = useSafeAreaInsets();
  const [searchText, setSearchText] = useState(q);
  const [areResultsShown, setAreResultsShown] = useState(isValidQueryForSearch(q));
  const [link, setLink] = useState(route.params);
  // A new link starts its search again, whatever has been typed since.
  if (link !== route.params) {
    setLink(route.params);
    setSearchText(q);
    setAreResultsShown(isValidQueryForSearch(q));
  }

  useEffect(() => Analytics.impressionEvent({ category: SEARCH_EVENTS.SEARCH }), []);

  useEffect(() => {
    if (!isValidQueryForSearch(searchText)) return;
    const timer = setTimeout(() => setAreResultsShown(true), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [searchText]);

  const type = (text: string) => {
    setSearchText(text);
    if (!isValidQueryForSearch(text)) setAreResultsShown(false);
  };
  const submit = (text: string) => {
    setSearchText(text);
    setAreResultsShown(true);
  };
  const clear = () => type('');
  const goBack = () => {
    // The second of two quick taps comes while the screen already closes.
    if (!navigation.isFocused()) return;
    if (areResultsShown) clear();
    else if (navigation.canGoBack()) navigation.goBack();
    else navigation.replace('DorivHome', { screen: 'Explore' });
  };

  return (
    <View style={[styles.page, { paddingTop: top + 16, backgroundColor: value['color-background-primary'] }]}>
      <SvgIcon
        icon="ArrowLeft"
        width={20}
        height={20}
        hitSlop={16}
        accessibilityLabel={SEARCH_COPIES.BACK}
        onPress={goBack}
        style={styles.arrow}
      />
      <Text category="h4" color="highest" role="heading" style={styles.headline}>
        {SEARCH_COPIES.HEADLINE}
        <Text category="h4" color="primary">
          {SEARCH_COPIES.DORIV}
        </Text>
        {SEARCH_COPIES.HEADLINE_END}
      </Text>
      <View style={styles.field}>
        <SearchBarWidget
          searchInputProps={{
            searchText,
            placeholderText: PSP_COPIES.SEARCH_INPUT_MARQUEE_FALLBACK,
            inputStyle: styles.input,
            onChangeText: type,
            onSubmit: submit,
            clearSearch: clear,
            onBackPress: goBack,
          }}
        />
      </View>
      {areResultsShown && <SearchResultScreen searchQuery={searchText} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  arrow: { alignSelf: 'flex-start', marginLeft: 16 },
  headline: { marginTop: 16, marginHorizontal: 16 },
  field: { margin: 16 },
  input: { height: SEARCH_INPUT_HEIGHT },
});
