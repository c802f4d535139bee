import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { type LayoutChangeEvent, View, type ViewInstance, type ViewProps } from 'react-native';
import { NEEDS_LAYOUT_EVENTS, ViewportContext } from './ViewportContext';

type Props = ViewProps & {
  /** Told each time the content comes into sight, and each time it is gone again. */
  onChange: (isInView: boolean) => void;
  /** What is no further than this above or below the sight counts, too. */
  reach?: number;
};

/** Watches whether any of its content is in sight; what scrolls around it must be an `IOScrollView` or a list of that kind. */
export function InView({ onChange, reach = 0, onLayout, ...rest }: Props) {
  const viewport = useContext(ViewportContext);
  const view = useRef<ViewInstance>(null);
  const report = useEffectEvent(onChange);

  useEffect(() => {
    if (!view.current) return;
    let wasInView = false;
    const tell = (isInView: boolean) => {
      if (isInView !== wasInView) report(isInView);
      wasInView = isInView;
    };
    return viewport.watch(view.current, tell, reach);
  }, [viewport, reach]);

  const tellLayout = (event: LayoutChangeEvent) => {
    viewport.moved();
    onLayout?.(event);
  };
  return (
    <View {...rest} ref={view} collapsable={false} onLayout={NEEDS_LAYOUT_EVENTS ? tellLayout : onLayout} />
  );
}
