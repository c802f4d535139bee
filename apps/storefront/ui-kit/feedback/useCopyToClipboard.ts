import { Logger } from '@storefront/shell/Logger';
import { setStringAsync } from 'expo-clipboard';
import { useCallback } from 'react';
import { TOAST_DURATION, type ToastProps, useToast } from './useToast';

type Copy = { message: string; toastText?: string; toastDuration?: number; toastProps?: ToastProps };

/** Returns a function that copies a text and says so in a toast. It never fails. */
export function useCopyToClipboard(): (copy: Copy) => Promise<void> {
  const [showToast] = useToast();

  return useCallback(
    async ({ message, toastText = 'Link copied!', toastDuration = TOAST_DURATION, toastProps }) => {
      if (!message) return;
      try {
        await setStringAsync(message);
        showToast(toastText, toastDuration, toastProps);
      } catch (failure) {
        Logger.error('Could not copy text', failure);
        if (typeof failure === 'string') showToast(failure);
      }
    },
    [showToast],
  );
}
