import { createContext } from '@storefront/shell/createContext';
import { useSessionState } from '@storefront/shell/useSessionState';
import { type ReactNode, use, useMemo } from 'react';

type CartCount = { cartCountText: string; setCartCountText: (text: string) => void };

const CartCountContext = createContext<CartCount>({ cartCountText: '', setCartCountText: () => {} });

/** What the Carts tab shows as its badge: the server's own text. */
export const useCartCountTextContext = () => use(CartCountContext);

export function CartCountContextProvider({ children }: { children: ReactNode }) {
  const [cartCountText, setCartCountText] = useSessionState('');
  const value = useMemo(() => ({ cartCountText, setCartCountText }), [cartCountText, setCartCountText]);
  return <CartCountContext value={value}>{children}</CartCountContext>;
}
