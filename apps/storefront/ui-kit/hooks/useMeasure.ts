import { platformOS } from '@platform/platformOS';
import { useEffect, useState } from 'react';
import { Dimensions, type HostInstance, StatusBar } from 'react-native';

type Measurement = { width: number; height: number; pageX: number; pageY: number };

/**
 * A view's position in the window, below the status bar unless that is skipped; null until it is measured.
 */
export function useMeasure(view: HostInstance | null | undefined, skipStatusBar = false) {
  const [measurement, setMeasurement] = useState<Measurement | null>(null);

  useEffect(() => {
    if (!view) return;
    let isCurrent = true;
    const measure = () =>
      view.measure((_x, _y, width, height, pageX, pageY) => {
        const statusBar = platformOS === 'android' && !skipStatusBar ? (StatusBar.currentHeight ?? 0) : 0;
        if (isCurrent) setMeasurement({ width, height, pageX, pageY: pageY - statusBar });
      });

    const frame = requestAnimationFrame(measure);
    const subscription = Dimensions.addEventListener('change', measure);
    return () => {
      isCurrent = false;
      cancelAnimationFrame(frame);
      subscription.remove();
    };
  }, [view, skipStatusBar]);

  return measurement;
}
