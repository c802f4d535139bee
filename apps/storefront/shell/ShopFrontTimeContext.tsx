import { type Dispatch, type ReactNode, type SetStateAction, useMemo, useState } from 'react';
import { createContext } from './createContext';

type ShopFrontTime = {
  /** Seconds spent on store fronts since the app started. */
  timeElapsed: number;
  setTimeElapsed: Dispatch<SetStateAction<number>>;
  isModalShown: boolean;
  setIsModalShown: Dispatch<SetStateAction<boolean>>;
};

export const ShopFrontTimeContext = createContext<ShopFrontTime | null>(null);

export function ShopFrontTimeProvider({ children }: { children: ReactNode }) {
  const [timeElapsed, setTimeElapsed] = useState(0);
  const [isModalShown, setIsModalShown] = useState(false);
  const time = useMemo(
    () => ({ timeElapsed, setTimeElapsed, isModalShown, setIsModalShown }),
    [timeElapsed, isModalShown],
  );
  return <ShopFrontTimeContext.Provider value={time}>{children}</ShopFrontTimeContext.Provider>;
}
