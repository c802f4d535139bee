import { AppConfig } from '../../AppConfig';
import { eventQueue } from '../eventQueue';

/** From here on records what the app would tell the collector; the function gives it, less what every event carries. */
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
