import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { cartSyncOf } from './CartSync';

type Props = { storeId: string; children?: ReactNode };

/** The container of an open store, which keeps its cart in sync with the server. */
export function StoreCartContainer({ storeId, children }: Props) {
  const [showToast] = useToast();
  const say = useEffectEvent(showToast);
  useEffect(() => cartSyncOf(storeId).open({ say: (...toast) => say(...toast) }), [storeId]);
  return children;
}
