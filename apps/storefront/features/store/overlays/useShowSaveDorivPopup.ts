import { useIsFocused } from '@react-navigation/native';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { useGetConfigInfo } from '@storefront/shell/config-info/SessionContext';
import { ShopFrontTimeContext } from '@storefront/shell/ShopFrontTimeContext';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { use, useEffect, useState } from 'react';
import { useStoreInfo } from '../data/StoreContext';

const DEFAULT_WAIT_SECONDS = 10;

/** Whether a guest on the web has looked at stores long enough to be asked to save this one. */
export function useShowSaveDorivPopup(canShowBookmark: boolean): boolean {
  const { timeElapsed = 0, setTimeElapsed, isModalShown = false } = use(ShopFrontTimeContext) ?? {};
  const wait = useGetConfigInfo()?.saveLaterXpWaitTimeInSecs ?? DEFAULT_WAIT_SECONDS;
  const variant = useStoreInfo().userMetadata?.userExperiments?.saveLaterXpVariant;
  const isSignedIn = useSignedIn();
  const isFocused = useIsFocused();
  const [hasWaited, setHasWaited] = useState(false);
  if (!hasWaited && timeElapsed >= wait) setHasWaited(true);

  const isCounting = isFocused && !hasWaited;
  useEffect(() => {
    if (!isCounting) return;
    const timer = setInterval(() => setTimeElapsed?.(seconds => seconds + 1), 1000);
    return () => clearInterval(timer);
  }, [isCounting, setTimeElapsed]);

  return (
    isPlatform('web') &&
    !isSignedIn &&
    variant === 'popUpScreeen' &&
    hasWaited &&
    !isModalShown &&
    canShowBookmark
  );
}
