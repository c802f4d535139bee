import { OfferCallout } from '@fervola/components/OfferCallout';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import type { TextVariant } from '@fervola/design/text/variants';
import { getVariant } from '@fervola/design/utilities/getVariant';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { SCREEN_WIDTH } from '@fervola/shell/constants';
import { WIDGET_TYPE } from '@fervola/shell/enumerations';
import { ImageBackground } from '@platform/ImageBackground';
import { type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { BillDetailsCard } from '../BillDetailsCard';
import { CouponCard } from '../CouponCard';
import type { BillCart } from '../data/Cart';
import type { UpdateTip } from './TipRow';
import { YelvoBenefitCard } from './YelvoBenefitCard';
import { YouPayTicker } from './YouPayTicker';

type CartWidgetProps = {
  /** The amount of the bill as text, with commas, and as it was entered. */
  totalBillAmount: string;
  totalBillAmountRaw: number;
  cart: BillCart;
  togglePlan: (planId: string) => void;
  openCouponListing: () => void;
  onCouponRemoved: () => void;
  updateTippingAmount: UpdateTip;
};

const { PAYMENT_CART } = LOG_SCREEN_NAME;

const WIDGETS: Partial<Record<string, (props: CartWidgetProps) => ReactNode>> = {
  [WIDGET_TYPE.MastHeadWidget]: props => <MastHead {...props} />,
  [WIDGET_TYPE.DiscountWidget]({ cart, openCouponListing, onCouponRemoved }) {
    const { title, subtitle, subtitleColour, subtitleLogo } = cart.data?.coupon ?? {};
    return (
      <View style={styles.card}>
        <CouponCard
          isCouponApplied={!!title}
          couponTitle={title}
          couponSubtitle={subtitle}
          couponSubtitleColour={subtitleColour}
          couponSubtitleLogo={subtitleLogo}
          isApplyCouponAnimated={cart.isApplyCouponAnimated}
          removeCouponPressed={onCouponRemoved}
          applyCouponPressed={() => {
            openCouponListing();
            logClickEvent(EVENTS.CART_APPLY_COUPON_CLICK, { screen: PAYMENT_CART });
          }}
        />
      </View>
    );
  },
  [WIDGET_TYPE.YelvoBenefitWidget]: ({ cart: { data }, togglePlan }) =>
    data && (
      <YelvoBenefitCard
        subscription={data.subscription}
        savingsText={data.savingsText}
        isAdded={data.planAdded}
        userStatus={data.userStatus}
        removePlanComm={data.removePlanComm}
        isDealOrder={data.isDealOrder}
        dealProperties={data.dealProperties}
        showPlanCard={data.yelvoBenefitConditions?.showPlanCard}
        togglePlan={togglePlan}
      />
    ),
  [WIDGET_TYPE.BillDetailWidget]: props => <Bill {...props} />,
  [WIDGET_TYPE.CartCalloutWidget]({ cart: { data } }) {
    const callout = data?.callouts?.[0];
    return callout?.text ? (
      <View style={styles.callout}>
        <OfferCallout
          iconUrl={callout.icon}
          calloutText={callout.text}
          textVariant={getVariant(callout.textVariant, 'body_B3_Reg') as TextVariant}
          textColor={callout.textColor}
        />
      </View>
    ) : null;
  },
};

function MastHead({ cart: { data }, totalBillAmount, totalBillAmountRaw }: CartWidgetProps) {
  const pricing = data?.bill?.fervolaPricingInfo;
  // Memoised, so that the ticker is drawn again only for a new price, not while the cart scrolls.
  const amounts = useMemo(
    () => ({
      originalAmount: totalBillAmount,
      discountedAmount: pricing?.billToPay,
      originalAmountRaw: totalBillAmountRaw,
      discountedAmountRaw: pricing?.billToPayRaw,
      totalBillExcludingExtras: pricing?.totalBillExcludingExtras,
    }),
    [totalBillAmount, totalBillAmountRaw, pricing],
  );
  return (
    <ImageBackground
      source={{ uri: formatCloudinaryUrl(data?.headerWidget?.mastheadBackgroundImage, SCREEN_WIDTH) }}
      resizeMode="stretch"
      style={styles.masthead}
    >
      <YouPayTicker headerWidgetData={data?.headerWidget} amounts={amounts} />
    </ImageBackground>
  );
}

function Bill({ cart, totalBillAmount, totalBillAmountRaw, updateTippingAmount }: CartWidgetProps) {
  const { PAYMENT_BILL_TO_PAY } = useUpdatedLocalization('PAYMENT.PAYMENT-SUCCESS');
  return (
    <View style={[styles.card, styles.bill]}>
      <BillDetailsCard
        screenName={PAYMENT_CART}
        enableTip
        tip={cart.tip}
        totalBillAmount={totalBillAmount}
        totalBillAmountRaw={totalBillAmountRaw}
        payHeading={PAYMENT_BILL_TO_PAY}
        updateTippingAmount={updateTippingAmount}
        billEntries={cart.data?.bill?.billEntries}
      />
    </View>
  );
}

/** Draws one part of the cart; nothing for a name that this version doesn't know. */
export const PaymentCartWidget = ({ widgetCard, ...props }: CartWidgetProps & { widgetCard: string }) =>
  (Object.hasOwn(WIDGETS, widgetCard) && WIDGETS[widgetCard]?.(props)) || null;

const styles = StyleSheet.create({
  masthead: { width: '100%', minHeight: 340, paddingTop: 70 },
  card: { marginTop: 40, marginHorizontal: 16 },
  bill: { marginBottom: 120 },
  callout: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    marginTop: 8,
    marginHorizontal: 16,
  },
});
