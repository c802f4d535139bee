import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { cartSyncOf } from './CartSync';

export const UPDATE_FAILED = 'Failed to update the cart!';

type Props = { storeId: string; children?: ReactNode };

/** The container of an open store, which keeps its cart in sync with the server. */
export function StoreCartContainer({ storeId, children }: Props) {
  const [showToast] = useToast();
  const tellFailure = useEffectEvent(() => showToast(UPDATE_FAILED));
  useEffect(() => cartSyncOf(storeId).open({ tellFailure: () => tellFailure() }), [storeId]);
  return children;
}
