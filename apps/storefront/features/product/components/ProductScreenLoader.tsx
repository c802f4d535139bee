import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { Shimmer } from '@storefront/ui-kit/widgets/Shimmer';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { getImageAreaWidth } from '../logic/getImageAreaWidth';
import { HeaderLeft, PageHeader } from './HeaderPDP';

/** The outline of a product while it loads. */
export function ProductScreenLoader() {
  const { value } = useTheme();
  const { width } = useWindowDimensions();
  const screen = useScreenSize();
  const isWide = screen === ScreenSize.Medium || screen === ScreenSize.Large;
  const side = getImageAreaWidth(width);
  return (
    <View
      style={[styles.page, isWide && styles.row, { backgroundColor: value['color-background-primary'] }]}
      testID="product-loader"
    >
      <Shimmer width={side} height={side} />
      <View style={[styles.details, isWide && styles.grow]}>
        <Shimmer width="30%" height={16} style={styles.line} />
        <Shimmer width="80%" height={28} style={styles.line} />
        <View style={[styles.row, styles.price]}>
          <Shimmer width={96} height={28} style={styles.line} />
          <Shimmer width={136} height={40} style={styles.button} />
        </View>
        <Divider />
        <View style={styles.row}>
          {['first', 'second', 'third'].map(pill => (
            <Shimmer key={pill} width={72} height={42} style={styles.pill} />
          ))}
        </View>
        <Divider />
        <Shimmer width="45%" height={20} style={styles.line} />
        <Shimmer width="60%" height={20} style={styles.line} />
        <Divider />
        <Shimmer height={60} style={styles.button} />
      </View>
      {screen !== ScreenSize.Large && (
        <PageHeader>
          <HeaderLeft color="color-basic-100" />
          <Shimmer width={100} height={16} style={styles.line} />
        </PageHeader>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: 12 },
  grow: { flex: 1 },
  details: { gap: 20, padding: 16 },
  price: { justifyContent: 'space-between', alignItems: 'center' },
  line: { borderRadius: 4 },
  button: { borderRadius: 8 },
  pill: { borderRadius: 21 },
});
