import { createContext } from '@storefront/shell/createContext';
import { endsWithSession } from '@storefront/shell/shopperSession';
import { type ReactNode, use, useEffect, useMemo, useState } from 'react';

type Flags = {
  /** The shopper has an order under way. */
  hasActiveOrder: boolean;
  canShowTooltip: boolean;
  isTooltipShown: boolean;
};
type Operations = {
  setActiveOrder: (hasActiveOrder: boolean) => void;
  setCanShowTooltip: (canShowTooltip: boolean) => void;
  setIsTooltipShown: (isTooltipShown: boolean) => void;
  onDismissNudge: (callback?: () => void) => void;
};

const NO_FLAGS: Flags = { hasActiveOrder: false, canShowTooltip: false, isTooltipShown: false };

const ActiveOrderTooltipContext = createContext<Flags & Operations>({
  ...NO_FLAGS,
  setActiveOrder: () => {},
  setCanShowTooltip: () => {},
  setIsTooltipShown: () => {},
  onDismissNudge: () => {},
});

/** The tip that points a shopper with an order under way to it. */
export const useActiveOrderTooltipContext = () => use(ActiveOrderTooltipContext);

export function ActiveOrderTooltipProvider({ children }: { children: ReactNode }) {
  const [flags, setFlags] = useState(NO_FLAGS);
  const [operations] = useState((): Operations => {
    const setter = (name: keyof Flags) => (flag: boolean) =>
      setFlags(held => (held[name] === flag ? held : { ...held, [name]: flag }));
    const setCanShowTooltip = setter('canShowTooltip');
    return {
      setActiveOrder: setter('hasActiveOrder'),
      setCanShowTooltip,
      setIsTooltipShown: setter('isTooltipShown'),
      onDismissNudge(callback) {
        setCanShowTooltip(false);
        callback?.();
      },
    };
  });
  useEffect(() => endsWithSession(() => setFlags(NO_FLAGS)), []);

  const value = useMemo(() => ({ ...flags, ...operations }), [flags, operations]);
  return <ActiveOrderTooltipContext value={value}>{children}</ActiveOrderTooltipContext>;
}
