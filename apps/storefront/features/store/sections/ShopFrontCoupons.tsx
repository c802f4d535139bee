import { useOnMount } from '@platform/useOnMount';
import { useIsFocused } from '@react-navigation/native';
import { Surface } from '@storefront/design/layout/Surface';
import { useLayout } from '@storefront/design/layout/useLayout';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { SEGMENTED_COUPON_LOGO, STOREFRONT_OFFER_LOGO } from '@storefront/shell/constants/mediaIds';
import { getCouponDataForCard } from '@storefront/ui-kit/coupon/getCouponDataForCard';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { usePages } from '@storefront/ui-kit/hooks/usePages';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { IOFlatList } from '@storefront/ui-kit/viewport/IOScrollView';
import { memo, useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useStoreInfo } from '../data/StoreContext';
import type { StoreCoupon } from '../data/StoreDetail';
import { SF_ANALYTICS_EVENT_NAMES } from '../events';
import { getCouponPage, getStorefrontCouponCardWidth } from '../logic/couponCarousel';

const INDICATOR_SIZE = 30;
const ICON_SIZE = 48;
const TURN_MS = 3000;

/** The store's coupons as a carousel. */
export const ShopFrontCoupons = memo(function ShopFrontCoupons() {
  const { coupons } = useStoreInfo();
  return coupons?.length ? <Carousel coupons={coupons} /> : null;
});

function Carousel({ coupons }: { coupons: StoreCoupon[] }) {
  const { value } = useTheme();
  const { storeId } = useStoreInfo();
  const isLarge = useIsDesktop();
  const window = useWindowDimensions();
  const isFocused = useIsFocused();
  const margin = isLarge ? 24 : 16;
  // In a large window the page is narrower than the window, so it is measured; elsewhere the window's width
  // is right from the start.
  const [{ width }, onLayout] = useLayout();
  const cardWidth = getStorefrontCouponCardWidth(width || window.width, margin, INDICATOR_SIZE);
  const count = coupons.length;
  const { list, page, goTo, paging } = usePages<StoreCoupon>({ count, width: cardWidth });

  const tellOfSight = ({ code }: StoreCoupon) =>
    Analytics.impressionEvent({
      category: SF_ANALYTICS_EVENT_NAMES.COUPONS,
      label: `storeId: ${storeId}`,
      context: `couponCode: ${code}`,
    });
  useOnMount(() => coupons.forEach(tellOfSight));

  const turn = useEffectEvent(() => goTo((page + 1) % count));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each coupon stays as long, however it came
  useEffect(() => {
    if (count < 2 || !isFocused) return;
    const timer = setTimeout(turn, TURN_MS);
    return () => clearTimeout(timer);
  }, [page, count, cardWidth, isFocused]);

  return (
    <View onLayout={onLayout} style={{ paddingHorizontal: margin, paddingBottom: margin }}>
      <Surface elevation={2} style={[styles.carousel, { borderColor: value['color-basic-15'] }]}>
        <IOFlatList
          ref={list}
          {...paging}
          data={coupons}
          keyExtractor={({ code }) => code}
          renderItem={({ item }) => (
            <InView onChange={isInView => isInView && tellOfSight(item)}>
              <CouponCard coupon={item} cardWidth={cardWidth} iconSize={ICON_SIZE} />
            </InView>
          )}
          getItemLayout={(_, index) => ({ length: cardWidth, offset: index * cardWidth, index })}
          horizontal
          pagingEnabled
          bounces={false}
          scrollEnabled={!isPlatform('web')}
          showsHorizontalScrollIndicator={false}
          style={[styles.list, { width: cardWidth }]}
        />
        <ShopfrontCouponsSlider couponsLength={count} slideIndex={page} pageIconSize={INDICATOR_SIZE} />
      </Surface>
    </View>
  );
}

type CardProps = { coupon: StoreCoupon; cardWidth: number; iconSize: number };

const CouponCard = memo(function CouponCard({ coupon, cardWidth, iconSize }: CardProps) {
  const { address } = useStoreInfo();
  const { title, description } = getCouponDataForCard({ coupon, city: address?.city });
  return (
    <View style={[styles.card, { width: cardWidth }]}>
      <CdnImage
        id={coupon.segmentedOffer ? SEGMENTED_COUPON_LOGO : STOREFRONT_OFFER_LOGO}
        width={iconSize}
        height={iconSize}
      />
      <View style={styles.texts}>
        <Text category="h4" color="high">
          {title}
        </Text>
        <Text category="b3" color="medium">
          {description}
        </Text>
      </View>
    </View>
  );
});

type SliderProps = { couponsLength: number; slideIndex: number; pageIconSize: number };

/** The position of the current coupon among all. */
function ShopfrontCouponsSlider({ couponsLength, slideIndex, pageIconSize }: SliderProps) {
  const { value } = useTheme();
  const active = getCouponPage(slideIndex, couponsLength);
  return (
    <View style={[styles.position, { width: pageIconSize }]}>
      <Text category="b1" weight="medium" color="medium" numberOfLines={1} adjustsFontSizeToFit>
        {`${slideIndex + 1}/${couponsLength}`}
      </Text>
      <View style={styles.dots}>
        {['first', 'second', 'third'].slice(0, couponsLength).map((dot, index) => {
          const isActive = index === active;
          const size = isActive ? 8 : 6;
          return (
            <View
              key={dot}
              style={{
                width: size,
                height: size,
                borderRadius: size / 2,
                backgroundColor: value[isActive ? 'color-basic-45' : 'color-basic-15'],
              }}
            />
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 8,
    paddingVertical: 16,
    borderWidth: 1,
    borderRadius: 20,
  },
  list: { flexGrow: 0 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1 },
  position: { alignItems: 'center' },
  dots: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
