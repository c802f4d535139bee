import { Logger } from '@storefront/shell/Logger';
import { Component, type ReactNode, Suspense } from 'react';

type Props = { children: ReactNode };

/** A widget that fails to draw, or waits for data, leaves its own place empty and nothing else. */
export class WidgetBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    Logger.recordError(error);
  }

  override render() {
    return this.state.hasFailed ? null : <Suspense fallback={null}>{this.props.children}</Suspense>;
  }
}
