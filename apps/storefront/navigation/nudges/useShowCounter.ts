import { Counter } from '@storefront/shell/Counter';
import { useCallback, useState } from 'react';

/** Whether something may be shown once more, as it stood on the first render; and the count of a showing. */
export function useShowCounter(key: string, limit = 1): [boolean, () => void] {
  const [canShow] = useState(() => Counter.getInstance().get(key) < limit);
  return [canShow, useCallback(() => Counter.getInstance().set(key), [key])];
}
