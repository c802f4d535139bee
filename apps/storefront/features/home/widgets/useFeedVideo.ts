import { afterInteractions } from '@platform/afterInteractions';
import { takeSound } from '@platform/takeSound';
import { useFocusEffect } from '@react-navigation/native';
import { useAppStateListener } from '@storefront/ui-kit/hooks/useAppStateListener';
import { ViewableItemsContext } from '@storefront/ui-kit/widgets/ViewableItemsContext';
import { use, useCallback, useEffect, useState } from 'react';

/**
 * Plays a widget's video only while its list shows it, its screen is in front and the app is open. The video
 * is muted until the shopper turns the sound on, and again after each absence.
 */
export function useFeedVideo(widgetId: string, isViewableAtFirst: boolean) {
  const { onViewChange } = use(ViewableItemsContext);
  const [isViewable, setIsViewable] = useState(isViewableAtFirst);
  /** A player is expensive, so it is created when the widget is first seen. */
  const [hasPlayer, setHasPlayer] = useState(isViewableAtFirst);
  /**
   * Needed because the list doesn't report a widget that a quick swipe takes away before the first report.
   */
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
    /** The handler for the `InView` around the player. */
    followWindow,
    toggleSound: () => setMuted(!muted),
  };
}
