import { useTheme } from '@storefront/design/theme/useTheme';
import { StoreWidgetFollow } from '@storefront/features/store/StoreWidgetFollow';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { StoreWidgetBrandImage } from '../StoreWidgetBrandImage';
import { CouponData } from './CouponData';
import type { LargeStore } from './LargeStoreWidget';
import { LargeWidgetBrandImageGrid } from './LargeWidgetBrandImageGrid';

type Props = { storeWidgetData: LargeStore; cardWidth: number };

const HEIGHT = 150;

/** A store's pictures with its logo, its coupon and the heart that follows it. */
export const LargeStoreWidgetImages = memo(function LargeStoreWidgetImages({
  storeWidgetData: { id, images, brandImage, coupon, isStoreFollowed = false },
  cardWidth,
}: Props) {
  const { value } = useTheme();
  // Limited, so that on a wide window there is room for the coupon below.
  const logoSide = Math.min(0.152 * cardWidth, 72);
  return (
    <View style={[styles.area, { backgroundColor: value['color-basic-5'] }]}>
      <LargeWidgetBrandImageGrid images={images ?? []} imageHeight={HEIGHT} />
      {coupon && <CouponData coupon={coupon} />}
      <StoreWidgetBrandImage
        brandImage={brandImage}
        imageStyle={{ width: logoSide, height: logoSide, borderRadius: 12 }}
        surfaceStyle={[styles.logo, { borderColor: value['color-basic-5'] }]}
      />
      <StoreWidgetFollow storeId={id} isFollowing={isStoreFollowed} lottieStyle={styles.heart} />
    </View>
  );
});

const styles = StyleSheet.create({
  area: { height: HEIGHT, borderTopLeftRadius: 16, borderTopRightRadius: 16, overflow: 'hidden' },
  logo: {
    top: 16,
    bottom: 'auto',
    left: 16,
    borderRadius: 12,
    borderWidth: StyleSheet.hairlineWidth,
  },
  heart: { width: 44, height: 44 },
});
