import { useOnMount } from '@platform/useOnMount';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { StoreCoupon } from '@storefront/features/store/data/StoreDetail';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { SEGMENTED_COUPON_BANNER } from '@storefront/shell/constants/mediaIds';
import { getCouponDataForCard } from '@storefront/ui-kit/coupon/getCouponDataForCard';
import { useCopyToClipboard } from '@storefront/ui-kit/feedback/useCopyToClipboard';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { IOScrollView } from '@storefront/ui-kit/viewport/IOScrollView';
import { Pressable, StyleSheet, View } from 'react-native';
import { ARD_EVENTS } from '../../events';
import { Section } from './Section';

type Props = { productId: string };

/** The store's coupons, whose codes can be copied for the cart. */
export function Coupons({ productId }: Props) {
  const { storeId, name, coupons = [] } = useStoreInfo();
  const isLarge = useIsDesktop();
  const event = { category: ARD_EVENTS.COUPONS, label: `itemId: ${productId}, storeId: ${storeId}` };
  useOnMount(() => Analytics.impressionEvent(event));
  if (!coupons.length) return null;

  const cards = coupons.map(coupon => (
    <CouponCard key={coupon.code} coupon={coupon} label={event.label} isWide={isLarge} />
  ));
  return (
    <Section
      title="Coupons & discounts"
      subtitle={`Special discounts from ${name}`}
      onPress={() => Analytics.clickEvent(event)}
    >
      {isLarge ? (
        <View style={styles.column}>{cards}</View>
      ) : (
        <IOScrollView
          horizontal
          bounces={false}
          showsHorizontalScrollIndicator={false}
          style={styles.toEdges}
          contentContainerStyle={styles.row}
        >
          {cards}
        </IOScrollView>
      )}
    </Section>
  );
}

type CardProps = { coupon: StoreCoupon; label: string; isWide: boolean };

function CouponCard({ coupon, label, isWide }: CardProps) {
  const { value } = useTheme();
  const { address } = useStoreInfo();
  const copy = useCopyToClipboard();
  const { title, description, codePrefix, code } = getCouponDataForCard({
    coupon,
    addCodePrefix: true,
    city: address?.city,
  });
  const event = { category: ARD_EVENTS.COUPON_COPY, label, context: `couponCode: ${code}` };
  useOnMount(() => Analytics.impressionEvent(event));

  const copyCode = () => {
    Analytics.clickEvent(event);
    copy({ message: code, toastText: 'Coupon code copied!' });
  };
  const { IMG_ID, WIDTH, HEIGHT } = SEGMENTED_COUPON_BANNER;
  return (
    <View style={[styles.card, isWide && styles.wideCard]}>
      <View
        style={[
          styles.panel,
          isWide ? styles.widePanel : styles.topPanel,
          { borderColor: value['color-basic-15'] },
        ]}
      >
        <View style={styles.title}>
          <Text
            category={isWide ? 'b2' : 'b1'}
            weight="bold"
            color="critical"
            numberOfLines={1}
            style={styles.shrinking}
          >
            {title}
          </Text>
          {coupon.segmentedOffer && <CdnImage id={IMG_ID} width={WIDTH} height={HEIGHT} />}
        </View>
        <Text category={isWide ? 'b2' : 'b3'} color="medium">
          {description}
        </Text>
        <Text category={isWide ? 'b2' : 'b3'} color="medium" numberOfLines={1}>
          {codePrefix}
          <Text category={isWide ? 'b2' : 'b3'} weight="bold">
            {code}
          </Text>
        </Text>
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`Copy coupon code ${code}`}
        onPress={copyCode}
        style={({ pressed }) => [
          styles.copy,
          isWide ? styles.besidePanel : styles.belowPanel,
          { backgroundColor: value['color-positive-25'], borderColor: value['color-positive'] },
          pressed && styles.pressed,
        ]}
      >
        <SvgIcon icon="Outline" width={16} height={16} color="color-positive" />
        <Text category="b3" weight="bold" color="positive">
          {isWide ? 'Copy' : 'Copy coupon code'}
        </Text>
      </Pressable>
      <SvgIcon icon="GlitterStars" width={14} height={14} color="color-critical" style={styles.stars} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8, paddingTop: 12 },
  toEdges: { marginHorizontal: -16 },
  row: { gap: 16, paddingTop: 16, paddingHorizontal: 16 },
  card: { minWidth: 200, maxWidth: 260 },
  wideCard: { flexDirection: 'row', maxWidth: '100%' },
  panel: { flexGrow: 1, gap: 4, padding: 12, borderWidth: 1 },
  topPanel: { borderBottomWidth: 0, borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  widePanel: {
    flex: 1,
    borderStyle: 'dashed',
    borderRightWidth: 0,
    borderTopLeftRadius: 12,
    borderBottomLeftRadius: 12,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
  copy: { alignItems: 'center', justifyContent: 'center', gap: 8, borderWidth: 1 },
  belowPanel: {
    flexDirection: 'row',
    height: 36,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
  },
  besidePanel: { width: 60, borderTopRightRadius: 12, borderBottomRightRadius: 12 },
  pressed: { opacity: 0.6 },
  stars: { position: 'absolute', top: -2, left: 4 },
});
