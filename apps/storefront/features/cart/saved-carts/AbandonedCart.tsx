import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { MainHeader } from '@storefront/features/home/MainHeader';
import { useUserInfo } from '@storefront/shell/app-state/useAppState';
import { invalidate } from '@storefront/shell/dataCache/dataCache';
import { ResetErrorBoundary } from '@storefront/ui-kit/errors/ResetErrorBoundary';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { Suspense, useCallback, useLayoutEffect, useReducer, useState } from 'react';
import { settleAllCarts } from '../data/CartSync';
import { CartList } from '../data/SavedCarts';
import { AbandonedCartsLoader } from './AbandonedCartsLoader';
import { CartsList, LIST } from './CartsList';

/** The shopper's carts of all stores: the tab "Carts", and a page of the account. */
export function AbandonedCart() {
  const navigation = useNavigation();
  const isTab = useRoute().name === 'Carts';
  /** Changes with each visit, for a list of its own; undefined until the carts are up to date. */
  const [visit, setVisit] = useState<number>();
  const [retries, retry] = useReducer((count: number) => count + 1, 0);
  const shopper = useUserInfo()?.id;
  const [showToast] = useToast();

  useLayoutEffect(() => {
    if (isTab) navigation.setOptions({ header: () => <MainHeader />, headerShown: true });
  }, [navigation, isTab]);

  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: a retry is a visit of its own, and so is another shopper's
    useCallback(() => {
      let isCurrent = true;
      // Pending changes are sent first, so that the list shows them.
      settleAllCarts(showToast).then(() => {
        if (!isCurrent) return;
        invalidate(CartList(LIST));
        setVisit(Date.now());
      });
      return () => {
        isCurrent = false;
        setVisit(undefined);
      };
    }, [retries, shopper, showToast]),
  );

  if (!visit) return <AbandonedCartsLoader canAnimate={false} />;
  return (
    // Inside the page, so that the header stays.
    <ResetErrorBoundary
      onReset={() => {
        setVisit(undefined);
        retry();
      }}
    >
      <Suspense fallback={<AbandonedCartsLoader />}>
        <CartsList key={visit} />
      </Suspense>
    </ResetErrorBoundary>
  );
}
