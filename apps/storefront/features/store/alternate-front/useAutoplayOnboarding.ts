import { useShowCounter } from '@storefront/navigation/nudges/useShowCounter';
import { useEffect } from 'react';

/** Whether this is the first store front that the shopper opens. From then on it counts as seen. */
export function useAutoplayOnboarding() {
  const [isFirst, countShowing] = useShowCounter('autoplay_user_onboarding');
  useEffect(() => {
    if (isFirst) countShowing();
  }, [isFirst, countShowing]);
  return isFirst;
}
