import { useApolloClient } from '@apollo/client/react';
import { RedeemDealDocument } from '@fervola/graphql/generated/redeemDeal';
import { localizedString } from '@fervola/graphql/localization';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { ORDER_TYPE } from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { showToast } from '@fervola/shell/toast';
import { logConsole } from '@fervola/shell/utilities/logConsole';
import { useScreen } from '@platform/useIsInFront';
import { useState } from 'react';

type Options = {
  orderId?: string;
  restaurantName?: string | null;
  source?: string;
  onEnd: () => void;
  /** Asks the server for the vouchers again. */
  refresh?: () => void;
};

/** This operation alone answers 1 for success. */
const REDEEMED = 1;

const { BOOKING_SUCCESS } = LOG_SCREEN_NAME;

/** Redeems a booking's vouchers, and opens what the answer links to. */
export function useRedeemDeal({ orderId, restaurantName, source, onEnd, refresh }: Options) {
  const [isRedeeming, setIsRedeeming] = useState(false);
  const client = useApolloClient();
  const { isInFront } = useScreen();

  async function redeem() {
    setIsRedeeming(true);
    const context = convertJsonToString({ restaurant_id: restaurantName ?? undefined, bookingId: orderId });
    logClickEvent(EVENTS.BOOKING_POPUP_REDEEM_CLICK, { screen: BOOKING_SUCCESS, context });

    try {
      const { data } = await client.query({
        query: RedeemDealDocument,
        variables: { orderId, cartType: ORDER_TYPE.FERVOLA },
        fetchPolicy: 'no-cache',
      });
      logClickEvent(EVENTS.DEAL_REDEEMED, { screen: BOOKING_SUCCESS, context });
      logImpression(EVENTS.DEAL_DONE, { screen: BOOKING_SUCCESS, context });
      end();
      if (data?.redeemDeal?.statusCode !== REDEEMED) {
        showToast(localizedString('PAYMENT.PREPAID-DEALS').redeem_fail_message);
        return;
      }
      const { deeplink } = (data.redeemDeal.data ?? {}) as { deeplink?: string };
      if (isInFront()) handleNavigation(deeplink, undefined, undefined, false, { source });
      else refresh?.();
    } catch (error) {
      logConsole('error redeemdeal  api', error);
      end();
      showToast(localizedString('ERROR.DEFAULT_ERROR_TITLE'), 'error');
      refresh?.();
    }
  }

  function end() {
    setIsRedeeming(false);
    onEnd();
  }

  return { redeem, isRedeeming };
}
