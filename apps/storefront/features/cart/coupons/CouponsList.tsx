import { useSelectScreen } from '@storefront/design/layout/useSelectScreen';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { STORE_BRAND_FALLBACK } from '@storefront/shell/constants/mediaIds';
import { CouponCard as TicketPlaceholder } from '@storefront/ui-kit/coupon/CouponCard';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { SectionList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CART_SCREEN_EVENTS } from '../events';
import { Slate } from '../screen/Slate';
import { CouponTicket } from './CouponTicket';
import type { CouponGroups } from './FetchCoupons';
import { getCouponSectionsData } from './getCouponSectionsData';

/** `position` counts from 1 within a section. */
export type ApplyCoupon = (code: string, category: string, position?: number) => void;

type Props = { coupons?: CouponGroups; cartId: string; onApply: ApplyCoupon };

/** The store's coupons, those that apply to this cart first. */
export function CouponsList({ coupons, cartId, onApply }: Props) {
  const { settings } = useStoreInfo();
  const { bottom } = useSafeAreaInsets();
  const isLarge = useIsDesktop();
  const padding = useSelectScreen({
    lg: SpacingValue['space-large'],
    default: SpacingValue['space-medium'],
  });
  const brandImageUrl = getMediaUrl(settings.brandImageId || STORE_BRAND_FALLBACK, { height: 60 }, true);
  return (
    <SectionList
      sections={getCouponSectionsData(coupons)}
      keyExtractor={({ items }) => items[0]?.code ?? ''}
      renderSectionHeader={({ section }) => <SectionTitle title={section.title} />}
      renderItem={({ item: { items } }) => (
        <View style={[styles.grid, isLarge && styles.columns]}>
          {items.map((coupon, index) => (
            <CouponTicket
              key={coupon.code}
              coupon={coupon}
              index={index}
              cartId={cartId}
              brandImageUrl={brandImageUrl}
              onApply={
                coupon.active
                  ? () => onApply(coupon.code ?? '', CART_SCREEN_EVENTS.LISTED_COUPON, index + 1)
                  : undefined
              }
            />
          ))}
        </View>
      )}
      SectionSeparatorComponent={() => <View style={styles.gap} />}
      ListEmptyComponent={<CouponEmptyState />}
      stickySectionHeadersEnabled={false}
      bounces={false}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[{ padding, paddingBottom: padding + bottom }, !isLarge && styles.full]}
    />
  );
}

function SectionTitle({ title }: { title: string }) {
  const category = useIsDesktop() ? 'h5' : 'b1';
  return (
    <Text category={category} weight="bold" color="high" role="heading">
      {title}
    </Text>
  );
}

const CouponEmptyState = () => (
  <View style={styles.empty}>
    <CdnImage
      id="doriv/coupon_empty_state"
      width={144}
      height={152}
      isImageKitEnabled
      resizeMode="cover"
      showLoader
    />
    <Text category="b1" color="medium" style={styles.text}>
      {'Sorry there are no coupons available at this moment.\n Please check back later.'}
    </Text>
  </View>
);

/** The outline of the coupons while they load. */
export function CouponListPlaceholder() {
  const isLarge = useIsDesktop();
  const card = { loading: true, cardStyle: [styles.card, isLarge && styles.half] };
  return (
    <View style={styles.placeholder}>
      <Slate height={20} width={130} bgColor="color-basic-15" />
      <View style={[styles.grid, isLarge && styles.columns]}>
        <TicketPlaceholder options={card} />
        <TicketPlaceholder options={card} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { gap: SpacingValue['space-large'] },
  columns: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 0 },
  gap: { height: SpacingValue['space-medium'] },
  full: { flexGrow: 1 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SpacingValue['space-large'] },
  text: { textAlign: 'center' },
  placeholder: { gap: SpacingValue['space-medium'], padding: SpacingValue['space-medium'] },
  card: { minHeight: 140 },
  half: { flex: 1 },
});
