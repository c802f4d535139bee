import { useTheme } from '@storefront/design/theme/useTheme';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { SEGMENTED_COUPON_BANNER } from '@storefront/shell/constants/mediaIds';
import { CouponCard } from '@storefront/ui-kit/coupon/CouponCard';
import { getCouponDataForCard } from '@storefront/ui-kit/coupon/getCouponDataForCard';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { StyleSheet } from 'react-native';
import { CART_SCREEN_EVENTS } from '../events';
import type { ListedCoupon } from './getCouponSectionsData';

type Props = {
  coupon: ListedCoupon;
  index: number;
  cartId: string;
  brandImageUrl: string;
  onApply?: () => void;
};

const GAP = 8;

/** One coupon of the list; pale when the cart doesn't meet its terms. */
export function CouponTicket({ coupon, index, cartId, brandImageUrl, onApply }: Props) {
  const { value } = useTheme();
  const isLarge = useIsDesktop();
  const store = useStoreInfo(false);
  const { isEligible, segmentedOffer } = coupon;
  const { title, description, code } = getCouponDataForCard({ coupon, city: store?.address?.city });
  const faded = !isEligible && styles.faded;
  const { IMG_ID, HEIGHT, WIDTH } = SEGMENTED_COUPON_BANNER;

  const tellShown = () =>
    Analytics.impressionEvent({
      category: isEligible ? CART_SCREEN_EVENTS.LISTED_COUPON : CART_SCREEN_EVENTS.OTHER_COUPON,
      label: cartId,
      context: code,
      value: index + 1,
    });
  return (
    <CouponCard
      textContent={{
        title,
        titleTextProps: {
          category: isEligible ? 'h5' : 'b1',
          weight: 'bold',
          color: isEligible ? 'color-basic-75' : 'color-basic-60',
          numberOfLines: 1,
        },
        description,
        descriptionProps: { category: 'b3', color: 'color-basic-60' },
      }}
      code={{
        prefix: 'Coupon Code: ',
        prefixProps: { category: 'b2', color: isEligible ? 'color-basic-75' : 'color-basic-60' },
        text: code,
        props: { category: 'b2', weight: 'bold' },
      }}
      options={{
        isActive: isEligible,
        brandColor: isEligible ? value['color-primary'] : value['color-basic-60'],
        brandImageId: brandImageUrl,
        imgContainerStyle: faded,
        // The ticket's holes have the page's colour.
        patternStyle: { backgroundColor: value['color-background-secondary'] },
        couponTag: {
          canShowTag: segmentedOffer,
          imgId: IMG_ID,
          height: HEIGHT,
          width: WIDTH,
          tagStyle: faded,
        },
        cardStyle: [
          styles.card,
          isLarge && styles.large,
          isLarge && (index % 2 ? { marginLeft: GAP } : { marginRight: GAP }),
        ],
        onMount: tellShown,
      }}
      activateCoupon={isEligible && onApply ? { text: 'Apply coupon', onActivate: onApply } : undefined}
    />
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16 },
  large: { width: 342 },
  faded: { opacity: 0.4 },
});
