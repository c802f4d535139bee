import { Text } from '@storefront/design/text/Text';
import { StyleSheet, View } from 'react-native';
import { CATALOG_COPIES } from '../../copies';

export const SearchNoResultsFound = ({ searchText }: { searchText: string }) => (
  <View style={styles.page}>
    <Text style={styles.text}>
      {CATALOG_COPIES.NO_MATCH}
      <Text weight="bold">{searchText}</Text>.
    </Text>
    <Text category="b2" color="medium" style={styles.text}>
      {CATALOG_COPIES.STILL_LOOKING}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: 24, padding: 32 },
  text: { textAlign: 'center' },
});
