import { Logger } from '@storefront/shell/Logger';
import { Component, type ReactNode, Suspense } from 'react';

type Props = {
  children: ReactNode;
  /** The data that the children draw. If it changes after a failure, the children are drawn again. */
  record?: unknown;
  /** Shown while the children wait for data. */
  fallback?: ReactNode;
};

/**
 * For an optional part of a screen: if it fails to draw, its place stays empty, and everything else stays as
 * it is.
 */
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
