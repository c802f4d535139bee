import { ask } from '../host/ask';
import { settings } from '../settings';

type Answer = 'allowed' | 'unknown';

const PERMISSION_DENIED = 1;
const POSITION_UNAVAILABLE = 2;

/** Places the phone at the location in the preview's address, and asks for the permission once. */
export function installPosition() {
  let answer: Answer | undefined;

  const query = navigator.permissions.query.bind(navigator.permissions);
  navigator.permissions.query = async descriptor => {
    if (descriptor.name !== 'geolocation') return query(descriptor);
    if (answer === 'unknown') answer = undefined;
    return { state: answer ? 'granted' : 'prompt' } as PermissionStatus;
  };

  const fail = (code: number, message: string) => ({ code, message, PERMISSION_DENIED });
  const geolocation = {
    async getCurrentPosition(succeed: (position: object) => void, refuse: (error: object) => void) {
      answer ??= await ask<Answer>(
        'May the app see where the phone is?',
        'A question of the phone’s own.',
        { Allow: 'allowed', 'Allow, but nothing is found': 'unknown' },
        'Don’t allow',
      );
      if (!answer) refuse(fail(PERMISSION_DENIED, 'The shopper said no'));
      else if (answer === 'unknown') refuse(fail(POSITION_UNAVAILABLE, 'Location is not available'));
      else {
        const { latitude, longitude } = settings.place;
        succeed({ coords: { latitude, longitude, accuracy: 12 }, timestamp: Date.now() });
      }
    },
  };
  Object.defineProperty(navigator, 'geolocation', { value: geolocation, configurable: true });
}
