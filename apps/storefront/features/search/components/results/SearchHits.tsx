import { Text } from '@storefront/design/text/Text';
import { StyleSheet, View } from 'react-native';
import { SEARCH_COPIES } from '../../copies';

export function SearchHits({ totalHits = 0 }: { totalHits?: number }) {
  if (totalHits < 1) return null;
  return (
    <View style={styles.lines}>
      <Text category="b2" color="medium">
        {SEARCH_COPIES.SHOWING}
      </Text>
      <Text weight="bold">{`${totalHits} ${totalHits === 1 ? 'store' : 'stores'}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ lines: { paddingHorizontal: 16, paddingBottom: 8 } });
