import { useTheme } from '@storefront/design/theme/useTheme';
import { Shimmer } from '@storefront/ui-kit/widgets/Shimmer';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

const CARDS = ['first', 'second', 'third'];

/** The outline of the home until its feed is there. */
export function DorivHomeScreenPlaceHolder() {
  const { value } = useTheme();
  return (
    <View style={[styles.page, { backgroundColor: value['color-background-primary'] }]}>
      <View style={{ backgroundColor: value['color-background-secondary'] }}>
        <HeaderPlaceholder />
      </View>
      <View style={styles.section}>
        <Shimmer width={249} height={50} style={styles.rounded} />
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
          {CARDS.map(card => (
            <SpotLightCardPlaceHolder key={card} />
          ))}
        </ScrollView>
      </View>
    </View>
  );
}

export function HeaderPlaceholder() {
  const { width } = useWindowDimensions();
  return <Shimmer width={width} height={1.28 * width} />;
}

export const SpotLightCardPlaceHolder = () => (
  <View style={styles.card}>
    <View style={styles.picture}>
      <Shimmer style={styles.rounded} />
    </View>
    <View style={styles.lines}>
      <Shimmer width={146} height={16} style={styles.rounded} />
      <Shimmer width={82} height={8} style={styles.rounded} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  section: { padding: 16, gap: 16 },
  rounded: { borderRadius: 12 },
  cards: { gap: 16 },
  card: { gap: 16 },
  picture: { width: 288, height: 254 },
  lines: { gap: 8 },
});
