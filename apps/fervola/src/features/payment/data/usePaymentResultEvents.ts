import { pushRecentPaymentInfoToStore } from '@fervola/graphql/recentPayment';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { DealCategory, ORDER_TYPE } from '@fervola/shell/constants';
import { recordFromHost } from '@fervola/shell/host/fromHost';
import { hostEvents } from '@fervola/shell/host/hostEvents';
import { navigateToScreen, resetNavigation, resetNavigationToHome } from '@fervola/shell/navigation';
import { useScreen } from '@platform/useIsInFront';
import { useEffect, useEffectEvent } from 'react';
import type { EmitterSubscription } from 'react-native';

type Paid = {
  orderId?: string;
  restaurantId?: string;
  restaurantName?: string;
  address?: string;
  webViewUrl?: string;
  subpage?: string;
};

type PaidCart = { cartType?: string; dealCategory?: string; allowWebviewPaymentScreen?: boolean };

const { DEAL_TICKET_PURCHASE, DEAL_TICKET_PAYMENT } = ORDER_TYPE;
const { PaymentSuccess, PaymentSuccessAnimation } = AppRoutes.PaymentScreens;
const { BookedDealDetail, DealSuccessAnimation } = AppRoutes.BookedDealScreens;

const only = (name: string, params: object) => resetNavigation({ index: 0, routes: [{ name, params }] });

/** Replaces a paid cart by the page about its payment. */
export function showPaid(paid: Paid, { cartType, dealCategory, allowWebviewPaymentScreen }: PaidCart) {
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

let payment: EmitterSubscription | undefined;

/** Waits for the payment on the host's page, also when the cart that opened it has gone meanwhile. */
export function awaitPayment(onPaid: (paid: Paid) => void) {
  payment?.remove();
  payment = hostEvents.addListener('PAYMENT_SUCCESSFUL', payload => {
    const paid = recordFromHost<Paid>(payload);
    if (!paid) return;
    payment?.remove();
    onPaid(paid);
  });
}

type Options = {
  isPriced: boolean;
  onCoupon: (code: string) => void;
  onPlan: (planId: string) => void;
};

/** Hands the coupon or plan that the diner has chosen on the host's pages to the cart in front. */
export function usePaymentResultEvents(options: Options) {
  const { isInFront } = useScreen();
  const hear = useEffectEvent((choose: 'onCoupon' | 'onPlan', payload: unknown) => {
    const chosen = String(payload ?? '').trim();
    if (chosen && options.isPriced && isInFront()) options[choose](chosen);
  });
  useEffect(() => {
    const subscriptions = [
      hostEvents.addListener('APPLY_COUPON_SUCCESSFUL', code => hear('onCoupon', code)),
      hostEvents.addListener('MERVAN_PLAN_SELECTION_SUCCESSFULL', planId => hear('onPlan', planId)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
}
