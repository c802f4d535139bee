import { createContext } from '@storefront/shell/createContext';
import { useSessionState } from '@storefront/shell/useSessionState';
import { type ReactNode, use, useMemo } from 'react';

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

const NO_OPERATIONS: Operations = {
  setActiveOrder: () => {},
  setCanShowTooltip: () => {},
  setIsTooltipShown: () => {},
  onDismissNudge: () => {},
};

const ActiveOrderTooltipContext = createContext<Flags & Operations>({ ...NO_FLAGS, ...NO_OPERATIONS });
// A context of its own, so that the feed, which only uses the operations, isn't drawn again when a flag
// changes.
const OperationsContext = createContext(NO_OPERATIONS);

/** The tip that points at the shopper's order under way. */
export const useActiveOrderTooltipContext = () => use(ActiveOrderTooltipContext);
export const useActiveOrderTooltipOperations = () => use(OperationsContext);

export function ActiveOrderTooltipProvider({ children }: { children: ReactNode }) {
  const [flags, setFlags] = useSessionState(NO_FLAGS);
  const operations = useMemo((): Operations => {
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
  }, [setFlags]);

  const value = useMemo(() => ({ ...flags, ...operations }), [flags, operations]);
  return (
    <OperationsContext value={operations}>
      <ActiveOrderTooltipContext value={value}>{children}</ActiveOrderTooltipContext>
    </OperationsContext>
  );
}
