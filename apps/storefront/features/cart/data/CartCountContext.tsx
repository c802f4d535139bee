import { createContext } from '@storefront/shell/createContext';
import { endsWithSession } from '@storefront/shell/shopperSession';
import { type ReactNode, use, useEffect, useMemo, useState } from 'react';

type CartCount = { cartCountText: string; setCartCountText: (text: string) => void };

const CartCountContext = createContext<CartCount>({ cartCountText: '', setCartCountText: () => {} });

/** What the Carts tab shows as its badge: the server's own text. */
export const useCartCountTextContext = () => use(CartCountContext);

export function CartCountContextProvider({ children }: { children: ReactNode }) {
  const [cartCountText, setCartCountText] = useState('');
  useEffect(() => endsWithSession(() => setCartCountText('')), []);
  const value = useMemo(() => ({ cartCountText, setCartCountText }), [cartCountText]);
  return <CartCountContext value={value}>{children}</CartCountContext>;
}
