import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { StyleSheet, View } from 'react-native';
import { ARD_EVENTS } from '../../events';
import { Section } from './Section';

type Props = { keyDetails: ProductRecord['keyDetails']; productId: string };

/** The seller's facts as a table. */
export function KeyHighlights({ keyDetails = [], productId }: Props) {
  const { value } = useTheme();
  const { storeId } = useStoreInfo();
  if (!keyDetails.length) return null;

  const event = { category: ARD_EVENTS.DETAILS, context: { storeId, productId } };
  const line = { borderColor: value['color-basic-15'] };
  return (
    <Section title="Key highlights" testID="product-details" onPress={() => Analytics.clickEvent(event)}>
      <InView
        onChange={isInView => isInView && Analytics.impressionEvent(event)}
        testID="product-details-table"
        style={[styles.table, line]}
      >
        {keyDetails.map(({ key, value: text }, at) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a seller may name two facts alike
            key={at}
            testID="product-details-row"
            style={[styles.row, at > 0 && styles.further, line]}
          >
            <View style={[styles.key, line, { backgroundColor: value['color-basic-5'] }]}>
              <Text category="b2" weight="bold">
                {key}
              </Text>
            </View>
            <Text category="b2" style={styles.value}>
              {text}
            </Text>
          </View>
        ))}
      </InView>
    </Section>
  );
}

const styles = StyleSheet.create({
  table: { marginTop: 16, borderWidth: 1, borderRadius: 12, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  further: { borderTopWidth: 1 },
  key: { flex: 1, padding: 12, borderRightWidth: 1 },
  // Otherwise a browser makes the column as wide as its longest word.
  value: { flex: 2, minWidth: 0, padding: 12 },
});
