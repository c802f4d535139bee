import { useShowCounter } from '@storefront/navigation/nudges/useShowCounter';
import { useEffect } from 'react';

/** Whether this is the first front that the shopper opens; it counts as seen from then on. */
export function useAutoplayOnboarding() {
  const [isFirst, countShowing] = useShowCounter('autoplay_user_onboarding');
  useEffect(() => {
    if (isFirst) countShowing();
  }, [isFirst, countShowing]);
  return isFirst;
}
