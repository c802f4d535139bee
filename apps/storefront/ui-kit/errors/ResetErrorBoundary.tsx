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
  /** The data that the children draw. If it changes after a failure, the children are drawn again. */
  record?: unknown;
  /** Called when the shopper tries again. */
  onReset?: () => void;
  onError?: (error: unknown) => void;
  /** Draws this instead of the default error view. */
  renderFailure?: (failure: FailureProps) => ReactNode;
};

type Failure = { error: unknown; token: string | null };

/** Replaces children that fail to draw by an error view, with a button that mounts them again. */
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
  // Tries again for a new shopper, who may be allowed what the last one wasn't; also for one who signed in
  // during this drawing.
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
