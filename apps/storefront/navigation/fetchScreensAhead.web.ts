import { afterInteractions } from '@platform/afterInteractions';
import { SCREENS } from './screens';

/** In ms; by then the first screen has its pictures. */
const AFTER = 3000;

/**
 * Fetches the files of the other screens one by one while the app is idle, so that each opens at once. A
 * failed one is fetched again when it is opened. Returns the function that stops it.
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
