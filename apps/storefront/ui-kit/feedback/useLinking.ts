import { useIsShown } from '@platform/useIsShown';
import { useCallback } from 'react';
import { Linking } from 'react-native';
import { useToast } from './useToast';

const COULD_NOT_BE_OPENED = 'Could not be opened';
/**
 * Only safe schemes: links come from servers and sellers, and others could run or read something on the
 * phone.
 */
const SAFE_LINK = /^(https?|mailto|tel):/i;

/** Returns a function that opens a link outside of the app, with a toast if that fails. */
export function useLinking(): (url: string) => Promise<void> {
  const [showToast] = useToast();
  const isShown = useIsShown();

  return useCallback(
    async url => {
      try {
        if (!SAFE_LINK.test(url)) throw new Error(COULD_NOT_BE_OPENED);
        await Linking.openURL(url);
      } catch {
        if (isShown()) showToast(COULD_NOT_BE_OPENED);
      }
    },
    [showToast, isShown],
  );
}
