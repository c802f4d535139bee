import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { type LayoutChangeEvent, View, type ViewInstance, type ViewProps } from 'react-native';
import { NEEDS_LAYOUT_EVENTS, ViewportContext } from './ViewportContext';

type Props = ViewProps & {
  /** Called each time that the content comes into sight or leaves it. */
  onChange: (isInView: boolean) => void;
  /** Content counts as in sight up to this distance above or below the visible area. */
  reach?: number;
};

/**
 * Reports whether any part of its content is in sight. The scroll view around it must be an `IOScrollView` or
 * one of the lists of that kind.
 */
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
