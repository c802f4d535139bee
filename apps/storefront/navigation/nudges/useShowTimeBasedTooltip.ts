import { NavigationContext } from '@react-navigation/native';
import { useIsomorphicEffect } from '@storefront/ui-kit/hooks/useIsomorphicEffect';
import { use, useEffect, useRef, useState } from 'react';
import { AppNudgeContext } from './AppNudgeContext';
import { useShowCounter } from './useShowCounter';

type TimedTooltip = {
  /** The tooltip's name in both counters. */
  key: string;
  /** Whether the tooltip may show, checked at the moment of showing. */
  value: unknown;
  /** Milliseconds until the tooltip shows; without a value it shows at once, and stays. */
  startTime?: number;
  /** Milliseconds until the tooltip closes. */
  dismissAfter?: number;
  lifetimeDisplayCount?: number;
  sessionDisplayCount?: number;
};

/** A tooltip that shows after a delay, for a limited time, and only so many times. */
export function useShowTimeBasedTooltip({
  key,
  value,
  startTime,
  dismissAfter,
  lifetimeDisplayCount = 3,
  sessionDisplayCount = 3,
}: TimedTooltip) {
  const [isTooltipVisible, setIsTooltipVisible] = useState(false);
  const [isNewEnough, countShowing] = useShowCounter(key, lifetimeDisplayCount);
  const nudges = use(AppNudgeContext);
  const navigation = use(NavigationContext);

  const show = () => {
    const shownBefore = nudges?.timebasedTooltipsCountInSession[key] ?? 0;
    if (shownBefore && shownBefore >= sessionDisplayCount) return;
    const mayShow = Boolean(isNewEnough && value);
    if (mayShow) {
      nudges?.onCloseChatIconTooltip(key, shownBefore + 1);
      countShowing();
    }
    setIsTooltipVisible(mayShow);
  };
  const latest = useRef({ show, startTime, dismissAfter });
  useIsomorphicEffect(() => {
    latest.current = { show, startTime, dismissAfter };
  });

  // Created once, so that effects that use these functions don't run again each time that the tooltip shows.
  const [operations] = useState(() => {
    let timers: ReturnType<typeof setTimeout>[] = [];
    const onDismissTooltip = () => {
      timers.forEach(clearTimeout);
      timers = [];
      setIsTooltipVisible(false);
    };
    const onMountTooltip = () => {
      const { startTime } = latest.current;
      if (!startTime) latest.current.show();
      else
        timers.push(
          setTimeout(() => {
            latest.current.show();
            timers.push(setTimeout(onDismissTooltip, latest.current.dismissAfter));
          }, startTime),
        );
      return onDismissTooltip;
    };
    return { onMountTooltip, onDismissTooltip };
  });

  const { onDismissTooltip } = operations;
  useEffect(() => onDismissTooltip, [onDismissTooltip]);
  useEffect(() => navigation?.addListener('blur', onDismissTooltip), [navigation, onDismissTooltip]);

  return { isTooltipVisible, ...operations };
}
