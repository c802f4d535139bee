import { afterInteractions } from '@platform/afterInteractions';
import { takeSound } from '@platform/takeSound';
import { useFocusEffect } from '@react-navigation/native';
import { useAppStateListener } from '@storefront/ui-kit/hooks/useAppStateListener';
import { ViewableItemsContext } from '@storefront/ui-kit/widgets/ViewableItemsContext';
import { use, useCallback, useEffect, useState } from 'react';

/**
 * Lets a widget's video play only while its list shows it, its screen is in front and the app is open. It is silent
 * until the shopper turns the sound on, and again after each absence.
 */
export function useFeedVideo(widgetId: string, isViewableAtFirst: boolean) {
  const { onViewChange } = use(ViewableItemsContext);
  const [isViewable, setIsViewable] = useState(isViewableAtFirst);
  /** A player costs much: there is none before the widget has been seen. */
  const [hasPlayer, setHasPlayer] = useState(isViewableAtFirst);
  /** The list says nothing of what a quick swipe takes away before its first report. */
  const [isInWindow, followWindow] = useState(true);
  const [isInFront, setIsInFront] = useState(true);
  const [isAppOpen, setIsAppOpen] = useState(true);
  const [muted, setMuted] = useState(true);

  useEffect(() => {
    let callOff = () => {};
    const leave = onViewChange(({ item, isViewable }) => {
      if (item?.id !== widgetId) return;
      callOff();
      if (isViewable) setHasPlayer(true);
      callOff = afterInteractions(() => setIsViewable(isViewable));
    });
    return () => {
      leave();
      callOff();
    };
  }, [onViewChange, widgetId]);

  useAppStateListener(
    useCallback(isActive => {
      setIsAppOpen(isActive);
      if (!isActive) setMuted(true);
    }, []),
  );

  useFocusEffect(
    useCallback(() => {
      const callOff = afterInteractions(() => setIsInFront(true));
      return () => {
        callOff();
        setIsInFront(false);
        setMuted(true);
      };
    }, []),
  );

  useEffect(() => {
    if (!muted) return takeSound(() => setMuted(true));
  }, [muted]);

  return {
    hasPlayer,
    paused: !(isViewable && isInWindow && isInFront && isAppOpen),
    muted,
    /** For the `InView` around the player. */
    followWindow,
    toggleSound: () => setMuted(!muted),
  };
}
