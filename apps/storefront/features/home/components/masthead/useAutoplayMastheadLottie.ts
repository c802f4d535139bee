import { useOnMount } from '@platform/useOnMount';
import { useShowCounter } from '@storefront/navigation/nudges/useShowCounter';

export const MASTHEAD_LOTTIE_STORAGE_KEY = 'autoplay_masthead_lottie';
export const MASTHEAD_LOTTIE_STORAGE_KEY_LIMIT = 10;

/** Whether the masthead still plays its introduction; counts how often the home has been opened. */
export function useAutoplayMastheadLottie() {
  const [canAutoplay, countShowing] = useShowCounter(
    MASTHEAD_LOTTIE_STORAGE_KEY,
    MASTHEAD_LOTTIE_STORAGE_KEY_LIMIT,
  );
  useOnMount(() => {
    if (canAutoplay) countShowing();
  });
  return canAutoplay;
}
