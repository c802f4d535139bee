import { useEffect, useRef } from 'react';
import { PERFORMANCE_CONSTANT } from '../constants';
import { useConstructor } from '../utilities/useConstructor';
import { startPerfMonitor, stopPerfMonitor } from './logging';

/** Times a screen from its first render to its first data or error. */
export function usePageLoadLogging(
  screenName: string,
  data: unknown,
  error: unknown,
  alreadyStopped = false,
  skipStart = false,
) {
  const isStopped = useRef(alreadyStopped);

  useConstructor(() => {
    if (!skipStart) startPerfMonitor(screenName, PERFORMANCE_CONSTANT.PAGE_LOAD);
  });

  useEffect(() => {
    if (isStopped.current || (!data && !error)) return;
    isStopped.current = true;
    stopPerfMonitor(screenName, PERFORMANCE_CONSTANT.PAGE_LOAD);
  }, [data, error, screenName]);
}
