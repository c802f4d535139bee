import { useErrorHandler } from '@platform/useErrorHandler';
import { useIsFocused } from '@react-navigation/native';
import { useUserInfo } from '@storefront/shell/app-state/useAppState';
import { fetchNow } from '@storefront/shell/dataCache/dataCache';
import { useEffect, useEffectEvent, useState } from 'react';
import { type CouponGroups, FetchCoupons } from './FetchCoupons';

/** The shortest time for the placeholders, in ms, so that they don't only flash up. */
const SHOWN_AFTER = 1000;

/** The coupons for the cart, asked for anew on each visit and for each shopper. */
export function useLoadCoupons(storeId: string, addressId?: string) {
  const isFocused = useIsFocused();
  const user = useUserInfo();
  const raise = useErrorHandler();
  const [coupons, setCoupons] = useState<CouponGroups>();
  const [loading, setLoading] = useState(true);
  const load = useEffectEvent(() => fetchNow(FetchCoupons({ storeId, addressId })));

  // biome-ignore lint/correctness/useExhaustiveDependencies: another shopper has other coupons
  useEffect(() => {
    if (!isFocused) return;
    let isCurrent = true;
    let timer: ReturnType<typeof setTimeout>;
    setLoading(true);
    load().then(
      answer => {
        if (!isCurrent) return;
        timer = setTimeout(() => {
          setCoupons(answer);
          setLoading(false);
        }, SHOWN_AFTER);
      },
      error => isCurrent && raise(error),
    );
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [storeId, isFocused, user]);

  return { loading, coupons };
}
