import { forgetFailure } from '@storefront/shell/dataCache/dataCache';
import { Logger } from '@storefront/shell/Logger';
import { Session } from '@storefront/shell/Session';
import { followSession } from '@storefront/shell/shopperSession';
import { Component, type ComponentType, type ReactNode, useEffect } from 'react';
import { getErrorDescription, getErrorTitle } from './errorTexts';
import { GenericErrorView } from './GenericErrorView';

type Props = {
  children: ReactNode;
  /** The shopper tries again. */
  onReset?: () => void;
  onError?: (error: unknown) => void;
};

type Failure = { error: unknown; token: string | null };

/** Shows the error view in the place of children that fail to draw, with a retry that mounts them anew. */
export class ResetErrorBoundary extends Component<Props, { failure: Failure | null }> {
  override state = { failure: null as Failure | null };

  static getDerivedStateFromError(error: unknown) {
    return { failure: { error, token: Session.getInstance().token } };
  }

  override componentDidCatch(error: unknown) {
    this.props.onError?.(error);
    Logger.recordError(error);
  }

  private readonly reset = () => {
    forgetFailure(this.state.failure?.error);
    this.props.onReset?.();
    this.setState({ failure: null });
  };

  override render() {
    const { failure } = this.state;
    if (!failure) return this.props.children;
    return <FailureView {...failure} onRetry={this.reset} />;
  }
}

function FailureView({ error, token, onRetry }: Failure & { onRetry: () => void }) {
  // What one shopper was refused, the next may see, even one who came while this was being drawn.
  useEffect(() => {
    if (Session.getInstance().token !== token) onRetry();
    return followSession(onRetry);
  }, [token, onRetry]);
  return (
    <GenericErrorView title={getErrorTitle(error)} message={getErrorDescription(error)} onRetry={onRetry} />
  );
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
