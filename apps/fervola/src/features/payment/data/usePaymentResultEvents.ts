import { localizedString } from '@fervola/graphql/localization';
import { noteSuccess, pushRecentPaymentInfoToStore } from '@fervola/graphql/recentPayment';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { DealCategory, ORDER_TYPE } from '@fervola/shell/constants';
import { hostEvents } from '@fervola/shell/host/hostEvents';
import type { HostEvents } from '@fervola/shell/host/MervanYelvoNativeModule';
import { navigateToScreen, resetNavigation, resetNavigationToHome } from '@fervola/shell/navigation';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

type Paid = {
  orderId?: string;
  restaurantId?: string;
  restaurantName?: string;
  address?: string;
  webViewUrl?: string;
  subpage?: string;
};

type Options = {
  cartType?: string;
  dealCategory?: string;
  /** Undefined until the cart has loaded. */
  allowWebviewPaymentScreen?: boolean;
  /** Whether the payment is for this cart. */
  isPayer: () => boolean;
  /** Gets a function that opens the paid order, and a message for a diner who is on another screen. */
  onPaid: (show: () => void, message: string) => void;
  onCoupon: (code: string) => void;
  onPlan: (planId: string) => void;
};

const { DEAL_TICKET_PURCHASE, DEAL_TICKET_PAYMENT } = ORDER_TYPE;
const { PaymentSuccess, PaymentSuccessAnimation } = AppRoutes.PaymentScreens;
const { BookedDealDetail, DealSuccessAnimation } = AppRoutes.BookedDealScreens;

export function readPaid(payload: string): Paid | undefined {
  try {
    const paid = JSON.parse(payload);
    return typeof paid === 'object' && paid ? paid : undefined;
  } catch {
    return undefined;
  }
}

const only = (name: string, params: object) => resetNavigation({ index: 0, routes: [{ name, params }] });

/** Replaces a paid cart by the page about its payment. */
export function showPaid(
  paid: Paid,
  {
    cartType,
    dealCategory,
    allowWebviewPaymentScreen,
  }: Pick<Options, 'cartType' | 'dealCategory' | 'allowWebviewPaymentScreen'>,
) {
  const { orderId, subpage } = paid;

  if (allowWebviewPaymentScreen) {
    // The host's own payment page has already shown the success.
    const { restaurantId = '', restaurantName, address: locality, webViewUrl = '' } = paid;
    const record = { orderId, restaurantId, restaurantName, locality, timestamp: Date.now(), webViewUrl };
    pushRecentPaymentInfoToStore(record);
    resetNavigationToHome(true);
  } else if (cartType === DEAL_TICKET_PURCHASE && dealCategory === DealCategory.Events) {
    only(BookedDealDetail, {
      dealCategory: DealCategory.Events_Post_Payment,
      orderId,
      subpage,
      source: null,
    });
  } else if (cartType === DEAL_TICKET_PURCHASE) {
    navigateToScreen(DealSuccessAnimation, { orderId, dealCategory, subpage });
  } else if (cartType === DEAL_TICKET_PAYMENT && dealCategory === DealCategory.Prepaid) {
    only(DealSuccessAnimation, { dealCategory, orderId, subpage });
  } else if (AppGlobals.isFervolaLiteMode) {
    only(PaymentSuccess, { orderId, source: null });
  } else {
    navigateToScreen(PaymentSuccessAnimation, { orderId });
  }
}

/** Reacts to the diner's steps on the host's pages for payment, coupons and plans. */
export function usePaymentResultEvents(options: Options) {
  const navigation = useNavigation();
  const isKnown = options.allowWebviewPaymentScreen !== undefined;

  function hearPaid(paid?: Paid) {
    if (!paid || !options.isPayer()) return;
    noteSuccess(paid.orderId);
    options.onPaid(
      () => showPaid(paid, options),
      localizedString('PAYMENT.PAYMENT-SUCCESS.PAID_SUCCESSFULL'),
    );
  }

  const hear = useEffectEvent(<Name extends keyof HostEvents>(name: Name, payload: HostEvents[Name]) => {
    if (!payload) return;
    if (name === 'PAYMENT_SUCCESSFUL') return hearPaid(readPaid(String(payload)));
    // A coupon or plan is meant for the cart in front.
    if (!navigation.isFocused()) return;
    if (name === 'APPLY_COUPON_SUCCESSFUL') options.onCoupon(String(payload));
    else options.onPlan(String(payload));
  });

  useEffect(() => {
    if (!isKnown) return;
    const names = [
      'PAYMENT_SUCCESSFUL',
      'APPLY_COUPON_SUCCESSFUL',
      'MERVAN_PLAN_SELECTION_SUCCESSFULL',
    ] as const;
    const subscriptions = names.map(name => hostEvents.addListener(name, payload => hear(name, payload)));
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [isKnown]);
}
