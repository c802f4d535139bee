import { useOnMount } from '@platform/useOnMount';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { ZERO_PRICE } from '@storefront/shell/constants/common';
import { SEGMENTED_COUPON_LOGO } from '@storefront/shell/constants/mediaIds';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { AppliedCoupon, CartViewData } from '../data/CartView';
import { useCartViewData } from '../data/useCartView';
import { useCelebrationModal } from '../data/useCelebrationModal';
import { CART_SCREEN_EVENTS } from '../events';
import { CelebrationModalDialog } from './CelebrationModalDialog';
import { type CouponCardActions, type CouponCardData, getCouponCardData } from './getCouponCardData';

type Props = CouponCardActions & {
  cartId: string;
  storeId: string;
  /** The savings are celebrated once the server has confirmed them. */
  cartSyncing: boolean;
  couponsAvailable?: boolean;
  bestCoupon?: CartViewData['bestCoupon'];
  appliedCoupon?: AppliedCoupon;
};

const CELEBRATION_MS = 6000;

/** The cart's coupon, otherwise the best one available. */
export function CouponCard({ cartId, storeId, cartSyncing, couponsAvailable, ...coupons }: Props) {
  const { bestCoupon, appliedCoupon } = coupons;
  const isSignedIn = useSignedIn();
  const total = useCartViewData(storeId)?.bill?.finalBillTotal ?? ZERO_PRICE;
  const isInForce = !!appliedCoupon?.applied;

  useOnMount(() => {
    const { REMOVE_COUPON, APPLY_COUPON, VIEW_COUPONS } = CART_SCREEN_EVENTS;
    const label = `cartId: ${cartId}`;
    const tell = (category: string, code?: string) =>
      Analytics.impressionEvent({
        category,
        label,
        context: code === undefined ? '' : `couponCode: ${code}`,
      });
    if (isInForce) return tell(REMOVE_COUPON, appliedCoupon.code);
    if (bestCoupon) tell(APPLY_COUPON, bestCoupon.coupon?.code ?? '');
    if (isSignedIn && couponsAvailable) tell(VIEW_COUPONS);
  });

  if ((!isInForce && !bestCoupon && !isSignedIn) || total === ZERO_PRICE) return null;

  const data = getCouponCardData({ ...coupons, isSignedIn });
  return (
    <>
      <Card style={styles.card}>
        <CouponCardHeader {...data} />
        {data.footerText && (
          <>
            <Divider />
            <CouponCardFooter {...data} />
          </>
        )}
      </Card>
      <Celebration storeId={storeId} cartSyncing={cartSyncing} />
    </>
  );
}

const CouponCardHeader = (data: CouponCardData) => (
  <Pressable accessibilityRole="button" onPress={data.onClickHeaderCta} style={styles.row}>
    {data.segmentedOffer ? (
      <CdnImage id={SEGMENTED_COUPON_LOGO} width={34} height={34} />
    ) : (
      <SvgIcon icon="OfferFilled" width={30} height={30} color={data.headerIconColor} />
    )}
    <View style={styles.texts}>
      <Text category="b1" weight="bold" color={data.headerTitleColor}>
        {data.headerTitle}
      </Text>
      <Text category="b2" color={data.headerDescriptionColor}>
        {data.headerDescription}
        {data.headerDescriptionBoldText && (
          <Text category="b2" weight="bold" color={data.headerDescriptionColor}>
            {data.headerDescriptionBoldText}
          </Text>
        )}
      </Text>
    </View>
    {data.headerCtaIcon && (
      <SvgIcon icon={data.headerCtaIcon} width={20} height={20} color={data.headerCtaColor} />
    )}
    {data.headerCtaText && (
      <Text category="b2" weight="bold" color={data.headerCtaColor}>
        {data.headerCtaText}
      </Text>
    )}
  </Pressable>
);

const CouponCardFooter = (data: CouponCardData) => (
  <Pressable accessibilityRole="button" onPress={data.onClickFooterCta} style={styles.row}>
    <Text category="b2" color={data.footerTextColor} style={styles.texts}>
      {data.footerText}
    </Text>
    <SvgIcon icon="ChevronRight" width={20} height={20} color={data.footerCtaColor} />
  </Pressable>
);

/** Celebrates each coupon that the shopper applies, on whichever screen, once. */
function Celebration({ storeId, cartSyncing }: Pick<Props, 'storeId' | 'cartSyncing'>) {
  const { isCelebrationModalActive, activateOrDeactivateCelebrationModal } = useCelebrationModal(storeId);
  const isInForce = !!useCartViewData(storeId)?.appliedCoupon?.applied;
  const isDue = !!isCelebrationModalActive[storeId];
  const [isOpen, setIsOpen] = useState(false);

  // A later sync leaves an open dialog alone.
  useEffect(() => {
    if (!cartSyncing && isInForce) setIsOpen(isDue);
  }, [cartSyncing, isInForce, isDue]);

  const close = () => {
    activateOrDeactivateCelebrationModal(false);
    setIsOpen(false);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: one wait for each opening.
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(close, CELEBRATION_MS);
    return () => clearTimeout(timer);
  }, [isOpen]);

  return <CelebrationModalDialog showDialog={isOpen} closeDialog={close} storeId={storeId} />;
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingValue['space-small'],
    padding: SpacingValue['space-medium'],
  },
  texts: { flex: 1 },
});
