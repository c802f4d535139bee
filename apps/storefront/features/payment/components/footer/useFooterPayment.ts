import { useIsRead } from '@platform/useIsRead';
import { fireMetaPixelEvents } from '@storefront/shell/ad-pixel/metaPixel';
import { META_PIXEL_CONTENT_NAME, META_PIXEL_EVENT_NAMES } from '@storefront/shell/ad-pixel/metaPixelNames';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useEffect, useEffectEvent } from 'react';
import { usePaymentSelector } from '../../data/PaymentContext';
import { PAYMENT_EVENTS, PAYNOW_METHOD_ANALYTICS } from '../../events';
import { canPayWith, cleanCard, upiModeOf } from '../../logic/canPayWith';
import { useMakePaymentUsingCard, useMakePaymentUsingNetBanking } from '../../logic/useMakePaymentUsingBank';
import { useMakePaymentUsingUpi } from '../../logic/useMakePaymentUsingUpi';
import { usePaymentEventContext } from '../../logic/usePaymentEventContext';
import { useDelayWithWarningToast } from './useDelayWithWarningToast';

/** Pays with the selected method. */
export function useFooterPayment() {
  const selected = usePaymentSelector(({ selectedPaymentMethod }) => selectedPaymentMethod);
  const context = usePaymentEventContext();
  const [, payByUpi] = useMakePaymentUsingUpi();
  const [, payByCard] = useMakePaymentUsingCard();
  const [, payByBank] = useMakePaymentUsingNetBanking();
  const afterWarning = useDelayWithWarningToast();
  const isPaymentValid = canPayWith(selected);
  const isRead = useIsRead();

  const { cartId, orderId } = context;
  const event = { category: PAYMENT_EVENTS.PAY_NOW, label: cartId === '-' ? undefined : cartId };
  const show = useEffectEvent(() => Analytics.impressionEvent({ ...event, context }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each cart and order
  useEffect(() => show(), [cartId, orderId]);

  const newCard = selected.cardDetails?.newCard;
  useEffect(() => {
    if (!newCard) return;
    fireMetaPixelEvents(META_PIXEL_EVENT_NAMES.ADD_PAYMENT_INFO, {
      content_name: META_PIXEL_CONTENT_NAME.CARD,
    });
  }, [newCard]);

  const payNow = () => {
    if (!isPaymentValid || !isRead()) return;
    const { category, type, value, extraData = '', packageName, cardDetails } = selected;
    const tell = (method: { type: string; params?: string; value?: string; packageName?: string }) =>
      Analytics.clickEvent({ ...event, context: { ...method, ...context } });

    switch (`${category} ${type}`) {
      case 'SAVED CARD': {
        const card = cardDetails?.oldCard;
        tell({ type: PAYNOW_METHOD_ANALYTICS.SAVED_CARD });
        return card && afterWarning(() => payByCard(card));
      }
      case 'NEW CARD': {
        tell({ type: PAYNOW_METHOD_ANALYTICS.NEW_CARD });
        return newCard && afterWarning(() => payByCard(cleanCard(newCard), newCard.saveMethod));
      }
      case 'SAVED UPI':
        tell({ type: PAYNOW_METHOD_ANALYTICS.SAVED_UPI });
        return payByUpi('CUSTOM', value);
      case 'NEW UPI': {
        const params = upiModeOf(value);
        tell({ value, packageName, type: PAYNOW_METHOD_ANALYTICS.NEW_UPI, params });
        return payByUpi(params, extraData || undefined, true, packageName);
      }
      case 'NEW NETBANKING':
        tell({ type: PAYNOW_METHOD_ANALYTICS.NEW_NETBANKING, params: extraData });
        return afterWarning(() => payByBank(extraData, value));
    }
  };
  return { payNow, isPaymentValid };
}
