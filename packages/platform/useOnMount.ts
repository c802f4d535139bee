import { type EffectCallback, useEffect } from 'react';

/** Runs once, when the component mounts; the returned function runs when it unmounts. */
export function useOnMount(act: EffectCallback) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: this is the one place that leaves them out
  useEffect(act, []);
}
