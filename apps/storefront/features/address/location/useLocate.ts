import type { Position } from '@platform/position';
import { useIsShown } from '@platform/useIsShown';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { useState } from 'react';
import { autoLocate } from './autoLocate';

export type OnError = (text: string) => void;

/** Services fail with a text, the phone with an error. */
export const textOf = (failure: unknown) => (failure as Partial<Error>)?.message ?? String(failure);

type Options = {
  onLocateMePress?: () => void;
  /** When false, a press only calls `onLocateMePress`. */
  canLocate?: boolean;
  onFound: (place: Position['coords']) => void;
  onError?: OnError;
};

/**
 * Finds the phone's position. `modal` holds the props for `LocationPermissionModal`, for a shopper who hasn't
 * allowed that.
 */
export function useLocate({ onLocateMePress, canLocate = true, onFound, onError }: Options) {
  const isShown = useIsShown();
  const [showModal, setShowModal] = useState(false);

  const [locate, isLocating] = useRun(async () => {
    try {
      onLocateMePress?.();
      if (!canLocate) return;
      const position = await autoLocate();
      if (!isShown()) return;
      if (position) onFound(position.coords);
      else setShowModal(true);
    } catch (failure) {
      if (isShown()) onError?.(textOf(failure));
    }
  });
  return { locate, isLocating, modal: { showModal, setShowModal } };
}
