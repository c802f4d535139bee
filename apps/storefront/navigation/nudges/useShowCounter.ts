import { Counter } from '@storefront/shell/Counter';
import { useCallback, useState } from 'react';

/** Whether a hint may be shown once more, as of the first render, and a function that counts it as shown. */
export function useShowCounter(key: string, limit = 1): [boolean, () => void] {
  const [canShow] = useState(() => Counter.getInstance().get(key) < limit);
  return [canShow, useCallback(() => Counter.getInstance().set(key), [key])];
}
