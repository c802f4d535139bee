import { useEffect, useLayoutEffect } from 'react';

/** Runs before the change is seen; a server, which shows nothing, warns of that kind of effect. */
export const useIsomorphicEffect = typeof window === 'undefined' ? useEffect : useLayoutEffect;
