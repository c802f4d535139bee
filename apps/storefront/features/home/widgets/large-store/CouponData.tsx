import { LinearGradient } from '@platform/LinearGradient';
import { FontFamily } from '@storefront/design/text/FontFamily';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { Coupon } from '@storefront/ui-kit/coupon/couponTexts';
import { getCouponDataForCard } from '@storefront/ui-kit/coupon/getCouponDataForCard';
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { getStoreWidgetGradientColors } from '../gradientColors';

type Props = {
  coupon: Coupon;
  /** Six hexadecimal digits. */
  overlayColor?: string;
  gradientStyle?: StyleProp<ViewStyle>;
};

export function CouponDataComponent({ coupon, overlayColor, gradientStyle }: Props) {
  const { value } = useTheme();
  const city = useStoreInfo(false)?.address?.city;
  const { title, description } = getCouponDataForCard({ coupon, city, isStoreWidget: true });
  const [from = '', to = ''] = getStoreWidgetGradientColors(overlayColor || value['color-basic-75']);
  return (
    <LinearGradient colors={[from, to]} style={[styles.band, gradientStyle]}>
      {title ? (
        <Text category="h1" color="color-basic-0" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      ) : null}
      <Text category="s1" color="color-basic-0" numberOfLines={1} style={styles.description}>
        {description}
      </Text>
    </LinearGradient>
  );
}

/** A store's discount, along the lower edge of its pictures. */
export const CouponData = memo(CouponDataComponent);

const styles = StyleSheet.create({
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: 12, paddingTop: 20 },
  title: { fontFamily: FontFamily.PROXIMA_NOVA_CONDENSED_BLACK, fontSize: 22, lineHeight: 22 },
  description: {
    fontFamily: FontFamily.PROXIMA_NOVA_CONDENSED_BOLD,
    fontSize: 12,
    lineHeight: 12,
    opacity: 0.75,
  },
});
