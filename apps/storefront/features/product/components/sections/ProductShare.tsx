import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { useEffect } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ARD_EVENTS } from '../../events';
import { useShareProduct } from '../useShareProduct';

/** Shares the product with one press, or by any app. */
export function ProductShare({ product }: { product: ProductRecord }) {
  const { id } = product;
  const share = useShareProduct(product);
  useEffect(() => {
    Analytics.impressionEvent({ category: ARD_EVENTS.SHARE_WHATSAPP, label: id });
    Analytics.impressionEvent({ category: ARD_EVENTS.SHARE_MORE, label: id });
  }, [id]);

  const press = (category: string, social?: 'whatsapp') => () => {
    Analytics.clickEvent({ category, label: id });
    share(social);
  };
  return (
    <>
      <View style={styles.row}>
        <Text category="b2" style={styles.text}>
          Share this product with someone who'll love it.
        </Text>
        <Square
          icon="Whatsapp"
          label="Share by WhatsApp"
          onPress={press(ARD_EVENTS.SHARE_WHATSAPP, 'whatsapp')}
        />
        <Square
          icon="More"
          label="More ways to share"
          onPress={press(ARD_EVENTS.SHARE_MORE)}
          iconStyle={styles.upright}
        />
      </View>
      <Divider style={styles.divider} />
    </>
  );
}

type SquareProps = { icon: IconName; label: string; onPress: () => void; iconStyle?: StyleProp<ViewStyle> };

function Square({ icon, label, onPress, iconStyle }: SquareProps) {
  const { value } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={6}
      onPress={onPress}
      style={({ pressed }) => [
        styles.square,
        { borderColor: value['color-basic-15'] },
        pressed && styles.pressed,
      ]}
    >
      <SvgIcon icon={icon} width={16} height={16} style={iconStyle} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
  square: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
  },
  pressed: { opacity: 0.6 },
  upright: { transform: [{ rotate: '90deg' }] },
  divider: { marginVertical: 24 },
});
