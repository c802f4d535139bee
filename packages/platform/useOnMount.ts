import { type EffectCallback, useEffect } from 'react';

/** Runs once, as the component first shows, with what it knows then; what it returns runs as the component goes. */
export function useOnMount(act: EffectCallback) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: this is the one place that leaves them out
  useEffect(act, []);
}
