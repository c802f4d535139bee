import { type ComponentType, useEffect } from 'react';
import { AppGlobals } from './AppGlobals';
import { hideSplashScreen } from './host/hostBridge';

/**
 * Removes the host's splash when the first real screen is there, once each time that the host opens the app.
 */
export function useSplashRemoval() {
  useEffect(() => {
    if (AppGlobals.isSplashRemoved || !AppGlobals.isDelayedSplashEnabled) return;
    AppGlobals.isSplashRemoved = true;
    requestAnimationFrame(hideSplashScreen);
  }, []);
}

export function withSplashRemoval<Props extends object>(Screen: ComponentType<Props>) {
  return function SplashRemovingScreen(props: Props) {
    useSplashRemoval();
    return <Screen {...props} />;
  };
}
