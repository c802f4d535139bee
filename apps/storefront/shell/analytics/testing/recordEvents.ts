import { AppConfig } from '../../AppConfig';
import { eventQueue } from '../eventQueue';

/**
 * Starts to record the events for the collector. Returns a function that gives them, without the fields that
 * all events share.
 */
export function recordEvents() {
  AppConfig.ANALYTICS_ENABLED = 'true';
  const add = jest.spyOn(eventQueue, 'add').mockImplementation();
  return () =>
    add.mock.calls.map(([{ action, screen, category, label, value, context }]) => ({
      action,
      screen,
      category,
      label,
      value,
      context,
    }));
}
