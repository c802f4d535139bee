import { DEFAULT_POSITION, logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import {
  COUPON_FAILIURE,
  COUPON_SUCCESS,
  LOG_OBJECT_NAME,
  LOG_OBJECT_VALUE,
} from '@fervola/shell/analytics/vocabulary';
import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react';
import { CouponResultModal } from './CouponResultModal';

type Props = Pick<ComponentProps<typeof CouponResultModal>, 'couponData' | 'discounts' | 'invalidCoupon'> & {
  screenName: string;
  objectName: string;
};

/** Says whether a coupon was accepted, once for each that the diner chooses. */
export function CouponNews({ screenName, objectName, couponData, discounts, invalidCoupon }: Props) {
  const [isTold, setIsTold] = useState(false);
  const code = couponData?.coupon;
  const { COUPON_APPLY, COUPON_SAVINGS_POPUP } = LOG_OBJECT_VALUE;

  const tell = useEffectEvent((outcome: string) => {
    setIsTold(true);
    // The cart may come back with a refused code: that is no success.
    if (outcome === COUPON_SUCCESS && invalidCoupon.status) return;
    if (code) logClickEvent(screenName, LOG_OBJECT_NAME.COUPON_SCREEN, COUPON_APPLY, DEFAULT_POSITION, code);
    logImpression(screenName, objectName, COUPON_SAVINGS_POPUP, DEFAULT_POSITION, outcome);
  });
  useEffect(() => {
    if (code) tell(COUPON_SUCCESS);
  }, [code]);
  useEffect(() => {
    if (invalidCoupon.status) tell(COUPON_FAILIURE);
  }, [invalidCoupon]);

  function close() {
    setIsTold(false);
    const outcome = invalidCoupon.status ? COUPON_FAILIURE : COUPON_SUCCESS;
    logClickEvent(screenName, objectName, COUPON_SAVINGS_POPUP, DEFAULT_POSITION, outcome);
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
