import { afterInteractions } from '@platform/afterInteractions';
import { useEffect, useState } from 'react';

/** False until the caller can be seen and time is left: what lies outside the window is drawn from then on. */
export function useIsDrawn() {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => afterInteractions(() => setIsDrawn(true)), []);
  return isDrawn;
}
