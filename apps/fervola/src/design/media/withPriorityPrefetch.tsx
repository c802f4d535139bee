import { WINDOW_WIDTH } from '@fervola/shell/constants';
import { prefetchImage } from '@platform/prefetchImage';
import { type ComponentType, useState } from 'react';
import { formatCloudinaryUrl } from './formatCloudinaryUrl';

export type PriorityPrefetch = {
  /** Downloads the picture of this path or address once, when its turn comes. */
  addImageToPriorityQueue: (url: string) => void;
};

/** One download at a time, so that the pictures that are needed first arrive first. */
function createPrefetchQueue() {
  const known = new Set<string>();
  let last: Promise<unknown> = Promise.resolve();

  return (url: string) => {
    if (known.has(url)) return;
    known.add(url);
    last = last.then(() => prefetchImage(formatCloudinaryUrl(url, WINDOW_WIDTH)));
  };
}

/** Gives the component a queue of its own that downloads pictures ahead. */
export function withPriorityPrefetch<Props extends PriorityPrefetch>(Component: ComponentType<Props>) {
  return function WithPriorityPrefetch(props: Omit<Props, keyof PriorityPrefetch>) {
    const [addImageToPriorityQueue] = useState(createPrefetchQueue);
    return <Component {...(props as Props)} addImageToPriorityQueue={addImageToPriorityQueue} />;
  };
}
