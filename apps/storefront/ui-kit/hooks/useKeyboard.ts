import { platformOS } from '@platform/platformOS';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** iPhones send an event before the keyboard moves, so that a screen can move along with it. */
const EARLIEST = platformOS === 'ios' ? 'Will' : 'Did';

/** The height of the open keyboard; null while it is closed. */
function useKeyboard(phase: 'Will' | 'Did') {
  const [height, setHeight] = useState<number | null>(null);

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(`keyboard${phase}Show`, ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener(`keyboard${phase}Hide`, () => setHeight(null)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [phase]);

  return height;
}

export const useKeyboardHeight = () => useKeyboard(EARLIEST) ?? 0;
export const useIsKeyboardShown = () => useKeyboard(EARLIEST) !== null;
/** Unlike `useIsKeyboardShown`, waits until the keyboard has arrived, on iPhones, too. */
export const useKeyboardVisibility = () => useKeyboard('Did') !== null;
