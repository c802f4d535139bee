import type { ReactNode } from 'react';
import { takePress } from './unreadPress';
import { useOnMount } from './useOnMount';

/** Listens to the whole window, as React Native Web draws modals outside of the app. */
export function PressGuard({ children }: { children: ReactNode }) {
  useOnMount(() => {
    let isTaken = true;
    const judge = ({ clientX, clientY }: PointerEvent) => {
      isTaken = takePress(clientX, clientY);
    };
    const refuse = (event: MouseEvent) => {
      // The keyboard and screen readers click without a count.
      if (isTaken || !event.detail) return;
      event.preventDefault();
      event.stopImmediatePropagation();
    };
    window.addEventListener('pointerdown', judge, true);
    window.addEventListener('click', refuse, true);
    return () => {
      window.removeEventListener('pointerdown', judge, true);
      window.removeEventListener('click', refuse, true);
    };
  });
  return children;
}
