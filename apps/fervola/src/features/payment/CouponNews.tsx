import { type AnalyticsEvent, EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { COUPON_FAILIURE, COUPON_SUCCESS } from '@fervola/shell/analytics/vocabulary';
import { type ComponentProps, type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { CouponResultModal } from './CouponResultModal';

type Props = Pick<ComponentProps<typeof CouponResultModal>, 'couponData' | 'discounts' | 'invalidCoupon'> & {
  screenName: string;
  /** The accepted coupon that the diner has been told of, also when a failure hides the cart meanwhile. */
  toldCoupon: RefObject<string | undefined>;
  /** Logged when the news opens and when it is closed. */
  event: AnalyticsEvent;
};

/** Says whether a coupon was accepted, once for each that the diner chooses. */
export function CouponNews({ screenName, event, couponData, discounts, invalidCoupon, toldCoupon }: Props) {
  const [isTold, setIsTold] = useState(false);
  const code = couponData?.coupon ?? undefined;

  const tell = useEffectEvent((outcome: string) => {
    setIsTold(true);
    // The cart may come back with a refused code: that is no success.
    if (outcome === COUPON_SUCCESS && invalidCoupon.status) return;
    if (code) logClickEvent(EVENTS.COUPON_APPLY, { screen: screenName, context: code });
    logImpression(event, { screen: screenName, context: outcome });
  });
  useEffect(() => {
    if (toldCoupon.current === code) return;
    toldCoupon.current = code;
    if (code) tell(COUPON_SUCCESS);
  }, [code, toldCoupon]);
  useEffect(() => {
    if (invalidCoupon.status) tell(COUPON_FAILIURE);
  }, [invalidCoupon]);

  function close() {
    setIsTold(false);
    const outcome = invalidCoupon.status ? COUPON_FAILIURE : COUPON_SUCCESS;
    logClickEvent(event, { screen: screenName, context: outcome });
  }

  return (
    isTold && (
      <CouponResultModal
        isVisible
        closeModal={close}
        couponData={couponData}
        amount={couponData?.amount}
        discounts={discounts}
        invalidCoupon={invalidCoupon}
      />
    )
  );
}
