import { useEffect, useLayoutEffect } from 'react';

/** A layout effect in apps and browsers. On a server, which warns of those, a plain effect. */
export const useIsomorphicEffect = typeof window === 'undefined' ? useEffect : useLayoutEffect;
