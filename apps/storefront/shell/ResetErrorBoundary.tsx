import { getErrorDescription, getErrorTitle } from '@storefront/ui-kit/errors/errorTexts';
import { GenericErrorView } from '@storefront/ui-kit/errors/GenericErrorView';
import { Component, type ComponentType, type ReactNode } from 'react';
import { forgetFailures } from './dataCache/dataCache';
import { Logger } from './Logger';

type Props = {
  children: ReactNode;
  /** The shopper tries again. */
  onReset?: () => void;
  onError?: (error: unknown) => void;
};

/** Shows the error view in the place of children that fail to draw, with a retry that mounts them anew. */
export class ResetErrorBoundary extends Component<Props, { failure: { error: unknown } | null }> {
  override state = { failure: null as { error: unknown } | null };

  static getDerivedStateFromError(error: unknown) {
    return { failure: { error } };
  }

  override componentDidCatch(error: unknown) {
    this.props.onError?.(error);
    Logger.recordError(error);
  }

  private readonly reset = () => {
    forgetFailures();
    this.props.onReset?.();
    this.setState({ failure: null });
  };

  override render() {
    const { failure } = this.state;
    if (!failure) return this.props.children;
    return (
      <GenericErrorView
        title={getErrorTitle(failure.error)}
        message={getErrorDescription(failure.error)}
        onRetry={this.reset}
      />
    );
  }
}

export function withResetErrorBoundary<Props extends object>(
  Wrapped: ComponentType<Props>,
  onReset?: () => void,
): ComponentType<Props> {
  return function WithResetErrorBoundary(props: Props) {
    return (
      <ResetErrorBoundary onReset={onReset}>
        <Wrapped {...props} />
      </ResetErrorBoundary>
    );
  };
}
