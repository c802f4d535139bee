import { afterInteractions } from '@platform/afterInteractions';
import { useEffect, useState } from 'react';

/**
 * False until the component is on the screen and the app is idle: what the first look can do without is drawn
 * from then on.
 */
export function useIsDrawn() {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => afterInteractions(() => setIsDrawn(true)), []);
  return isDrawn;
}
