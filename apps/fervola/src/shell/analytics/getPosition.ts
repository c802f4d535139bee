import { DEFAULT_POSITION } from './logging';

/** Analytics count from 1; an unknown place has its own number. */
export function getPosition(index?: number | null) {
  return typeof index === 'number' && index >= 0 ? index + 1 : DEFAULT_POSITION;
}
