import { forgetFailure } from '@storefront/shell/dataCache/dataCache';
import { Logger } from '@storefront/shell/Logger';
import { Session } from '@storefront/shell/Session';
import { followSession } from '@storefront/shell/shopperSession';
import { Component, type ComponentProps, type ReactNode, useEffect } from 'react';
import { getErrorDescription, getErrorTitle } from './errorTexts';
import { GenericErrorView } from './GenericErrorView';

type FailureProps = { error: unknown; onRetry: () => void };

type Props = {
  children: ReactNode;
  /** What the children draw. When it changes after a failure, they are tried again. */
  record?: unknown;
  /** The shopper tries again. */
  onReset?: () => void;
  onError?: (error: unknown) => void;
  /** Draws another view than the common one. */
  renderFailure?: (failure: FailureProps) => ReactNode;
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

  override componentDidUpdate({ record }: Props, { failure }: { failure: Failure | null }) {
    if (failure && record !== this.props.record) this.setState({ failure: null });
  }

  private readonly reset = () => {
    forgetFailure(this.state.failure?.error);
    this.props.onReset?.();
    this.setState({ failure: null });
  };

  override render() {
    const { children, renderFailure = ErrorView } = this.props;
    const { failure } = this.state;
    if (!failure) return children;
    return (
      <UntilNextSession token={failure.token} onRetry={this.reset}>
        {renderFailure({ error: failure.error, onRetry: this.reset })}
      </UntilNextSession>
    );
  }
}

type UntilNextSessionProps = Pick<Failure, 'token'> & Pick<FailureProps, 'onRetry'> & { children: ReactNode };

function UntilNextSession({ token, onRetry, children }: UntilNextSessionProps) {
  // What one shopper was refused, the next may see, even one who came while this was being drawn.
  useEffect(() => {
    if (Session.getInstance().token !== token) onRetry();
    return followSession(onRetry);
  }, [token, onRetry]);
  return children;
}

type ErrorViewProps = FailureProps &
  Pick<ComponentProps<typeof GenericErrorView>, 'retryBtnText' | 'applyInset'>;

export const ErrorView = ({ error, ...rest }: ErrorViewProps) => (
  <GenericErrorView title={getErrorTitle(error)} message={getErrorDescription(error)} {...rest} />
);
