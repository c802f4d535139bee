import { Logger } from '@storefront/shell/Logger';
import { Component, type ReactNode, Suspense } from 'react';

type Props = {
  children: ReactNode;
  /** What the children draw. When it changes after a failure, they are tried again. */
  record?: unknown;
  /** While it waits for data. */
  fallback?: ReactNode;
};

/** A part of a screen that can be missing: when it fails to draw, its place stays empty, and nothing else changes. */
export class WidgetBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    Logger.recordError(error);
  }

  override componentDidUpdate({ record }: Props, { hasFailed }: { hasFailed: boolean }) {
    if (hasFailed && record !== this.props.record) this.setState({ hasFailed: false });
  }

  override render() {
    const { children, fallback = null } = this.props;
    return this.state.hasFailed ? null : <Suspense fallback={fallback}>{children}</Suspense>;
  }
}
