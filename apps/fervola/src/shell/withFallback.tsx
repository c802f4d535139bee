import { type ComponentType, type ReactNode, Suspense } from 'react';

/** Shows what `drawFallback` gives while a lazily loaded screen arrives. */
export function withFallback<Props extends object>(
  Screen: ComponentType<Props>,
  drawFallback: () => ReactNode,
) {
  return function ScreenWithFallback(props: Props) {
    return (
      <Suspense fallback={drawFallback()}>
        <Screen {...props} />
      </Suspense>
    );
  };
}
