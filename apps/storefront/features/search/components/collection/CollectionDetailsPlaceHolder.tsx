import { useTheme } from '@storefront/design/theme/useTheme';
import { COLLECTION_HEADER_HEIGHT } from '@storefront/features/home/widgets/collection-header/CollectionHeaderWidget';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { Shimmer } from '@storefront/ui-kit/widgets/Shimmer';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The outline of a collection while it loads. */
export function CollectionDetailsPlaceHolder() {
  const { value } = useTheme();
  return (
    <ScrollView style={{ backgroundColor: value['color-background-primary'] }}>
      <HeaderPlaceholder />
      <View style={styles.sections}>
        <SectionTitle />
        <WidgetCardPlaceHolder />
        <Divider />
        <SectionTitle />
        <ExploreMoreCardPlaceHolder />
        <ExploreMoreCardPlaceHolder />
      </View>
    </ScrollView>
  );
}

function HeaderPlaceholder() {
  const { value } = useTheme();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { marginTop: top, backgroundColor: value['color-background-secondary'] }]}>
      <Shimmer width="60%" height={28} style={styles.rounded} />
    </View>
  );
}

const SectionTitle = () => <Shimmer width="45%" height={20} style={styles.rounded} />;

const WidgetCardPlaceHolder = () => (
  <View style={styles.card}>
    <View style={styles.row}>
      <Shimmer height={112} style={styles.third} />
      <Shimmer height={112} style={styles.third} />
      <Shimmer height={112} style={styles.third} />
    </View>
    <Shimmer width="70%" height={16} style={styles.rounded} />
    <Shimmer width="50%" height={12} style={styles.rounded} />
    <Shimmer width="60%" height={12} style={styles.rounded} />
    <View style={styles.row}>
      <Shimmer width={72} height={20} style={styles.rounded} />
      <Shimmer width={72} height={20} style={styles.rounded} />
    </View>
  </View>
);

const ExploreMoreCardPlaceHolder = () => (
  <View style={styles.row}>
    <Shimmer width={96} height={96} style={styles.rounded} />
    <View style={styles.lines}>
      <Shimmer width="70%" height={16} style={styles.rounded} />
      <Shimmer width="50%" height={12} style={styles.rounded} />
      <Shimmer width="60%" height={12} style={styles.rounded} />
      <Shimmer width="30%" height={12} style={styles.rounded} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  header: { height: COLLECTION_HEADER_HEIGHT, justifyContent: 'flex-end', padding: 16 },
  sections: { padding: 16, gap: 24 },
  rounded: { borderRadius: 8 },
  card: { gap: 10 },
  row: { flexDirection: 'row', gap: 12 },
  third: { flex: 1, borderRadius: 8 },
  lines: { flex: 1, justifyContent: 'center', gap: 10 },
});
