import { lazy, Suspense, useEffect, useState } from 'react';
import { View } from 'react-native';
import type { LottieViewProps } from './LottieView';

export type { LottieViewProps } from './LottieView';

const BrowserLottie = lazy(async () => ({ default: (await import('./BrowserLottie')).BrowserLottie }));

/** In ms. Until then the animation waits for more urgent work of the browser. */
const LONGEST_WAIT = 3000;

let isPlayerWanted = false;

/** The player is large, so it is fetched after the page has been drawn. */
export function LottieView(props: LottieViewProps) {
  const [isWanted, setIsWanted] = useState(isPlayerWanted);

  useEffect(() => {
    if (isWanted) return;
    const want = () => {
      isPlayerWanted = true;
      setIsWanted(true);
    };
    // Safari lacks `requestIdleCallback`.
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
