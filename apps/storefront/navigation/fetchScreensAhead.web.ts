import { afterInteractions } from '@platform/afterInteractions';
import { SCREENS } from './screens';

/** By then the first screen has its pictures. */
const AFTER = 3000;

/**
 * Gets the files of the other screens, one after the other whenever the app is idle, so that each opens at once. One that
 * fails is asked for again when it is opened. Returns how to call it off.
 */
export function fetchScreensAhead() {
  const screens = new Set(Object.values(SCREENS));
  let stop = () => {};

  const fetchNext = () => {
    const [next] = screens;
    if (!next) return;
    screens.delete(next);
    stop = afterInteractions(() => next.fetchAhead().then(fetchNext, fetchNext));
  };
  const timer = setTimeout(fetchNext, AFTER);
  return () => {
    clearTimeout(timer);
    stop();
    screens.clear();
  };
}
