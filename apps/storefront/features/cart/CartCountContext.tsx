import { createContext, type ReactNode, use, useMemo, useState } from 'react';

type CartCount = { cartCountText: string; setCartCountText: (text: string) => void };

const CartCountContext = createContext<CartCount>({ cartCountText: '', setCartCountText: () => {} });

/** What the Carts tab shows as its badge: the server's own text. */
export const useCartCountTextContext = () => use(CartCountContext);

export function CartCountContextProvider({ children }: { children: ReactNode }) {
  const [cartCountText, setCartCountText] = useState('');
  const value = useMemo(() => ({ cartCountText, setCartCountText }), [cartCountText]);
  return <CartCountContext value={value}>{children}</CartCountContext>;
}
