import { logNRCustomFervolaEvent } from '@fervola/shell/analytics/logging';
import { Component, type ComponentType, type ErrorInfo, type ReactNode } from 'react';

type Props = {
  /** Names the area in the report of its failure. */
  error?: { queryName?: string };
  /** Replaces the children after a failure; without it nothing shows in their place. */
  ErrorComponent?: ComponentType;
  children?: ReactNode;
};

type State = { hasError: boolean };

/**
 * Keeps a failure in one area from taking the screen down. The area stays replaced until it is mounted again.
 */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { hasError: false };

  static getDerivedStateFromError(): State {
    return { hasError: true };
  }

  override componentDidCatch(_error: unknown, info: ErrorInfo) {
    const area = this.props.error?.queryName ?? 'unnamed';
    logNRCustomFervolaEvent(`${area}_error_boundary`, JSON.stringify(info));
  }

  override render() {
    const { ErrorComponent, children } = this.props;
    if (!this.state.hasError) return children;
    return ErrorComponent ? <ErrorComponent /> : null;
  }
}
