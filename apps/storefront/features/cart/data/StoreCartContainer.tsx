import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { cartSyncOf } from './CartSync';

type Props = { storeId: string; children?: ReactNode };

/** Stands around an open store, and keeps its cart in step with the server's. */
export function StoreCartContainer({ storeId, children }: Props) {
  const [showToast] = useToast();
  const tellRefused = useEffectEvent(() => showToast('Failed to update the cart!'));
  useEffect(() => cartSyncOf(storeId).open(() => tellRefused()), [storeId]);
  return children;
}
