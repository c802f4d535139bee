import { useEffect, useEffectEvent } from 'react';

/** Tells once that the component shows. */
export function useOnMount(onMount?: () => void) {
  const tell = useEffectEvent(() => onMount?.());
  useEffect(() => tell(), []);
}
