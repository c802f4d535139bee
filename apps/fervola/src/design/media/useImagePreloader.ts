import { extractMediaImageUrl } from '@fervola/shell/utilities/extractMediaImageUrl';
import { useOnMount } from '@platform/useOnMount';
import type { PriorityPrefetch } from './withPriorityPrefetch';

type Media = Parameters<typeof extractMediaImageUrl>[0];

/**
 * Queues the first pictures of the list. The owner calls the returned function whenever it moves to another
 * one.
 */
export function useImagePreloader(
  mediaList: readonly Media[] | null | undefined,
  addToQueue?: PriorityPrefetch['addImageToPriorityQueue'],
) {
  const preload = (index: number) => {
    for (const place of [index, index + 1, index - 1]) {
      const url = extractMediaImageUrl(mediaList?.[place]);
      if (url) addToQueue?.(url);
    }
  };

  useOnMount(() => {
    preload(0);
    preload(1);
  });

  return preload;
}
