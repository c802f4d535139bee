import { localizedString } from '@fervola/graphql/localization';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { BottomSheetUtils } from '@fervola/shell/bottomSheet';
import { showToast } from '@fervola/shell/toast';
import { useRef } from 'react';
import { PayBillModal } from './components/PayBillModal';
import { type TicketContext, useDiscount } from './data/useDiscount';

type Options = {
  name?: string | null;
  locality?: string | null;
  restaurantId?: string;
  cartType: string;
  sourceScreen?: string;
  dealCategory?: string | null;
  ticketCtx?: TicketContext | null;
  restoLatLng?: { lat?: string | null; long?: string | null } | null;
};

/** Asks for a restaurant's offers, then for the amount of the bill. */
export function usePayBillModal(options: Options) {
  const { getDiscountData: ask, fetching } = useDiscount(options);
  const latest = useRef(options);
  latest.current = options;

  async function getDiscountData(restaurantId?: string, ticketCtx?: TicketContext | null) {
    const discountData = await ask(restaurantId, ticketCtx);
    if (discountData === null) showToast(localizedString('ERROR.DEFAULT_ERROR_TITLE'), 'error');
    if (!discountData) return;
    const { name, locality, restaurantId: id, ...rest } = latest.current;
    BottomSheetUtils.openModal(
      <PayBillModal
        {...rest}
        restaurantName={name ?? ''}
        restaurantLocation={locality ?? ''}
        restaurantId={id ?? ''}
        discountData={discountData}
      />,
      { screenName: LOG_SCREEN_NAME.PAYMENT_BILL, keyboardAvoidingViewEnabled: true },
    );
  }

  return { getDiscountData, fetching };
}
