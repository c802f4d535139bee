import { ActivityIndicator } from '@fervola/components/ActivityIndicator';
import { localizedString } from '@fervola/graphql/localization';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { BottomSheetUtils } from '@fervola/shell/bottomSheet';
import { showToast } from '@fervola/shell/toast';
import { PayBillModal } from './components/PayBillModal';
import { type TicketContext, useDiscount } from './data/useDiscount';

type Bill = {
  restaurantId?: string | null;
  name?: string | null;
  locality?: string | null;
  restoLatLng?: { lat?: string | null; long?: string | null } | null;
  cartType: string;
  sourceScreen?: string;
  dealCategory?: string | null;
  ticketCtx?: TicketContext | null;
};

/**
 * `payBill` asks for the restaurant's offers, then for the amount of the bill. `progress` covers the page
 * meanwhile, until the back key cancels it.
 */
export function usePayBillModal() {
  const { getDiscountData, fetching, cancel } = useDiscount();

  async function payBill(bill: Bill) {
    const discountData = await getDiscountData(bill);
    if (discountData === null) showToast(localizedString('ERROR.DEFAULT_ERROR_TITLE'), 'error');
    if (!discountData) return;
    const { name, locality, restaurantId, ...order } = bill;
    BottomSheetUtils.openModal(
      <PayBillModal
        {...order}
        restaurantName={name ?? ''}
        restaurantLocation={locality ?? ''}
        restaurantId={restaurantId ?? ''}
        discountData={discountData}
      />,
      { screenName: LOG_SCREEN_NAME.PAYMENT_BILL, keyboardAvoidingViewEnabled: true },
    );
  }

  const progress = fetching && <ActivityIndicator isFullScreen size="large" onRequestClose={cancel} />;
  return { payBill, progress };
}
