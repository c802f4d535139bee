import { useApolloClient } from '@apollo/client/react';
import { CartScreenDocument, type CartScreenQuery } from '@fervola/graphql/generated/cartScreen';
import { startPerfMonitor, stopPerfMonitor } from '@fervola/shell/analytics/logging';
import { CUSTOM_NR_EVENTS, PERFORMANCE_CONSTANT } from '@fervola/shell/constants';
import { BRENZO_USER_TYPE } from '@fervola/shell/enumerations';
import { getCurrentRouteName } from '@fervola/shell/navigation';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { startPricing } from './Cart';

const PAY_MODAL_TRACE = [CUSTOM_NR_EVENTS.PAY_MODAL_LOAD, PERFORMANCE_CONSTANT.CUSTOM_LOAD] as const;

/** The known details of a booked deal that is being paid. */
export type TicketContext = Record<string, unknown>;

type Bill = {
  restaurantId?: string | null;
  cartType: string;
  ticketCtx?: TicketContext | null;
  dealCategory?: string | null;
};

export type DiscountData = ReturnType<typeof readDiscount>;

/** The parts of the answer that the amount sheet shows. */
function readDiscount({ cartScreen }: CartScreenQuery) {
  const { data, amountInputData } = cartScreen ?? {};
  return {
    payBillWidgets: data?.payBillWidgets,
    discountPercent: data?.bill?.fervolaPricingInfo?.totalDiscountPercentage || null,
    isYelvoUser: data?.userStatus === BRENZO_USER_TYPE.YELVO_USER,
    amountInputData,
    isTOLQOrder: data?.headerWidget?.isTOLQOrder,
    isDealOrder: data?.isDealOrder,
    dealProperties: data?.dealProperties,
    callouts: data?.callouts,
    redeemCharges: data?.bill?.redeemCharges,
  };
}

const hasKeys = (record?: object | null) => !!record && Object.keys(record).length > 0;

/** A restaurant's offers on its bill, fetched by pricing a bill of one rupee. */
export function useDiscount() {
  const client = useApolloClient();
  const [fetching, setFetching] = useState(false);
  const latest = useRef(0);
  const cancel = useCallback(() => {
    latest.current = 0;
    setFetching(false);
  }, []);
  // When the diner leaves the page, or a link leads on, no sheet may open any more.
  useFocusEffect(useCallback(() => cancel, [cancel]));

  /** Null after a failure; undefined for all but the last of several calls. */
  async function getDiscountData({ restaurantId, cartType, ticketCtx, dealCategory }: Bill) {
    const run = startPricing();
    latest.current = run;
    setFetching(true);
    startPerfMonitor(...PAY_MODAL_TRACE);
    try {
      const { data } = await client.query({
        query: CartScreenDocument,
        fetchPolicy: 'no-cache',
        variables: {
          restaurantId: restaurantId || undefined,
          billedAmount: 1,
          restaurantTip: 0,
          cartType,
          isPayModal: true,
          source: `${getCurrentRouteName()}-pay-bill`,
          ticketCtx: hasKeys(ticketCtx) ? ticketCtx : undefined,
          dealCategory,
        },
      });
      if (run !== latest.current) return undefined;
      if (!data) return null;
      stopPerfMonitor(...PAY_MODAL_TRACE);
      return readDiscount(data);
    } catch {
      return run === latest.current ? null : undefined;
    } finally {
      if (run === latest.current) setFetching(false);
    }
  }

  return { getDiscountData, fetching, cancel };
}
