import { useEffect, useEffectEvent } from 'react';
import { NATIVE_EVENT_EMIT } from './constants';
import { hostEvents } from './host/hostEvents';

const LONG = 30 * 60_000;

/** Runs a step when the diner returns after more than half an hour, as the screen's data is that old. */
export function useLongAbsence(onReturn: () => void) {
  const tell = useEffectEvent(onReturn);
  useEffect(() => {
    let leftAt = Number.POSITIVE_INFINITY;
    const subscriptions = [
      hostEvents.addListener(NATIVE_EVENT_EMIT.FERVOLA_ONBLUR_EVENT, () => {
        leftAt = Math.min(leftAt, Date.now());
      }),
      hostEvents.addListener(NATIVE_EVENT_EMIT.FERVOLA_ONRESUME_EVENT, () => {
        if (Date.now() - leftAt > LONG) tell();
        leftAt = Number.POSITIVE_INFINITY;
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
}
