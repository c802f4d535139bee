import { type ComponentType, type ReactNode, Suspense } from 'react';

/** Shows `fallback` while a lazily loaded screen arrives. */
export function withFallback<Props extends object>(Screen: ComponentType<Props>, fallback: ReactNode) {
  return function ScreenWithFallback(props: Props) {
    return (
      <Suspense fallback={fallback}>
        <Screen {...props} />
      </Suspense>
    );
  };
}
