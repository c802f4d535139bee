import { lazy, Suspense, useEffect, useState } from 'react';
import { View } from 'react-native';
import type { LottieViewProps } from './LottieView';

export type { LottieViewProps } from './LottieView';

const BrowserLottie = lazy(async () => ({ default: (await import('./BrowserLottie')).BrowserLottie }));

/** Longest that an animation leaves the browser to more urgent work. */
const LONGEST_WAIT = 3000;

let isPlayerWanted = false;

/** The player is large: a page that opens draws itself first, then fetches it. */
export function LottieView(props: LottieViewProps) {
  const [isWanted, setIsWanted] = useState(isPlayerWanted);

  useEffect(() => {
    if (isWanted) return;
    const want = () => {
      isPlayerWanted = true;
      setIsWanted(true);
    };
    // Safari has no idle time to offer.
    if (typeof requestIdleCallback === 'undefined') {
      const timer = setTimeout(want, LONGEST_WAIT / 2);
      return () => clearTimeout(timer);
    }
    const idle = requestIdleCallback(want, { timeout: LONGEST_WAIT });
    return () => cancelIdleCallback(idle);
  }, [isWanted]);

  const place = <View style={props.style} onLayout={props.onLayout} testID={props.testID} />;
  if (!isWanted) return place;
  return (
    <Suspense fallback={place}>
      <BrowserLottie {...props} />
    </Suspense>
  );
}
