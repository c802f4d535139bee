import { useCallback } from 'react';
import { Share } from 'react-native';
import { useCopyToClipboard } from './useCopyToClipboard';
import { getUserAgentAndApp } from './userAgent';

type Content = { title?: string; message: string };
type Options = { dialogTitle?: string };

/**
 * Returns a function that opens the share sheet, or copies `fallback` where there is none. It never fails.
 */
export function useShareCheckForInApp(): (
  content: Content,
  options?: Options,
  fallback?: string,
) => Promise<void> {
  const copy = useCopyToClipboard();

  return useCallback(
    async (content, options, fallback = '') => {
      const [, app] = getUserAgentAndApp();
      // Browsers inside other apps have a share function that does nothing.
      if (app !== '' && app !== 'mobile') return copy({ message: fallback });
      try {
        await Share.share(content, options);
      } catch (failure) {
        const hasChangedMind = failure instanceof Error && failure.name === 'AbortError';
        if (!hasChangedMind) await copy({ message: fallback });
      }
    },
    [copy],
  );
}
