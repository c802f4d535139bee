import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { Shimmer } from '@storefront/ui-kit/widgets/Shimmer';
import { useEffect } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

const SLIDE_MS = 800;
const SLIDE = 20;

/** The outline of the list; with `canAnimate` it slides up into place. */
export function AbandonedCartsLoader({ canAnimate = true }: { canAnimate?: boolean }) {
  const { value } = useTheme();
  const offset = useAnimatedValue(SLIDE);
  useEffect(() => {
    if (!canAnimate) return;
    const motion = Animated.timing(offset, {
      toValue: 0,
      duration: SLIDE_MS,
      easing: Easing.bezier(0.65, 0, 0.35, 1),
      useNativeDriver: NATIVE_DRIVER,
    });
    motion.start();
    return () => motion.stop();
  }, [offset, canAnimate]);

  return (
    <View style={[styles.page, { backgroundColor: value['color-background-secondary'] }]}>
      <Animated.View style={[styles.cards, { transform: [{ translateY: offset }] }]}>
        <PlaceholderCard products={['one']} />
        <PlaceholderCard products={['one', 'two']} />
      </Animated.View>
    </View>
  );
}

const PlaceholderCard = ({ products }: { products: string[] }) => (
  <Card>
    <View style={[styles.row, styles.store]}>
      <Shimmer width={40} height={40} style={styles.text} />
      <View style={styles.names}>
        <Shimmer width={130} height={20} style={styles.text} />
        <Shimmer width={64} height={16} style={styles.text} />
      </View>
    </View>
    {products.map(product => (
      <View key={product} style={[styles.row, styles.product]}>
        <Shimmer width={68} height={68} style={styles.picture} />
        <View style={styles.texts}>
          <Shimmer width={146} height={20} style={styles.text} />
          <Shimmer width={90} height={20} style={styles.text} />
        </View>
      </View>
    ))}
    <Shimmer height={52} style={styles.button} />
  </Card>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 20, paddingHorizontal: 16 },
  cards: { gap: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  store: { marginBottom: 24 },
  names: { gap: 4 },
  product: { marginBottom: 20 },
  texts: { gap: 10 },
  text: { borderRadius: 4 },
  picture: { borderRadius: 2 },
  button: { borderRadius: 12 },
});
