import { useLayout } from '../layout/useLayout';

/** What a finger hits with ease. */
const TOUCH_SIZE = 40;

/** The growth of a touch area that makes up for a low view, with the handler that measures the view. */
export function useDefaultHitSlop() {
  const [{ height, measured }, onLayout] = useLayout();
  return [measured ? Math.max(TOUCH_SIZE - height, 0) : 0, onLayout] as const;
}
