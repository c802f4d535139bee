import { useEffect, useEffectEvent, useState } from 'react';
import { colorAt, type Ring, ringPath } from '../../logic/countdown';

export type CountdownProps = Partial<Ring> & {
  /** Seconds. */
  duration: number;
  colors: readonly string[];
  /** Seconds that remain when each colour begins. */
  colorsTime: readonly number[];
  isPlaying?: boolean;
  initialRemainingTime?: number;
  /** Seconds between two drawings. */
  updateInterval?: number;
  /** Called with the remaining whole seconds, whenever they change. */
  onUpdate?: (remainingTime: number) => void;
  onComplete?: (elapsedTime: number) => void;
};

/** A quarter of a second moves the arc's end by one point on a ring of five minutes. */
const UPDATE_INTERVAL = 0.25;

/**
 * The state of a ring that empties as the time runs out. Reads the phone's clock, as nothing is drawn while
 * another app is in front.
 */
export function useCountdown({
  duration,
  colors,
  colorsTime,
  size = 180,
  strokeWidth = 12,
  trailStrokeWidth = strokeWidth,
  rotation = 'clockwise',
  isPlaying = true,
  initialRemainingTime = duration,
  updateInterval = UPDATE_INTERVAL,
  onUpdate,
  onComplete,
}: CountdownProps) {
  const [elapsedTime, setElapsedTime] = useState(duration - initialRemainingTime);
  const isOver = elapsedTime >= duration;
  const remainingTime = Math.ceil(duration - elapsedTime);

  const start = useEffectEvent(() => {
    const startedAt = Date.now() - elapsedTime * 1000;
    return setInterval(
      () => setElapsedTime(Math.min((Date.now() - startedAt) / 1000, duration)),
      updateInterval * 1000,
    );
  });
  useEffect(() => {
    if (!isPlaying || isOver) return;
    const clock = start();
    return () => clearInterval(clock);
  }, [isPlaying, isOver]);

  const update = useEffectEvent((seconds: number) => onUpdate?.(seconds));
  useEffect(() => update(remainingTime), [remainingTime]);
  const complete = useEffectEvent(() => onComplete?.(elapsedTime));
  useEffect(() => {
    if (isOver) complete();
  }, [isOver]);

  const { path, pathLength } = ringPath({ size, strokeWidth, trailStrokeWidth, rotation });
  return {
    elapsedTime,
    remainingTime,
    path,
    pathLength,
    rotation,
    size,
    strokeWidth,
    stroke: colorAt(duration - elapsedTime, colors, colorsTime),
    strokeDashoffset: (pathLength * elapsedTime) / duration,
  };
}
