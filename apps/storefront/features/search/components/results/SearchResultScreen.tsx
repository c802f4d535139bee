import { useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { STORE } from '../../data/search';
import { SearchResultsWrapper } from './SearchResultsWrapper';

/** The results, mounted only while they are shown. */
export function SearchResultScreen({ searchQuery }: { searchQuery: string }) {
  useEffect(() => Keyboard.dismiss(), []);
  return (
    <View style={styles.pane}>
      <SearchResultsWrapper searchType={STORE} searchQuery={searchQuery} />
    </View>
  );
}

const styles = StyleSheet.create({ pane: { flex: 1 } });
