import { ErrorComponent } from '@fervola/components/ErrorComponent';
import { FvStatusBar } from '@fervola/components/FvStatusBar';
import { PageSpinner } from '@fervola/components/PageSpinner';
import { STATUS_BAR_STYLE } from '@fervola/shell/constants';
import { CartStatusCode } from './data/Cart';
import type { usePaymentCart } from './data/usePaymentCart';

/** Replaces a cart that could not be priced, or that the server has refused. */
export function FailedCart({ cart }: { cart: ReturnType<typeof usePaymentCart> }) {
  const isRefused = !cart.apiError && cart.cart?.statusCode !== CartStatusCode.SUCCESS;
  return (
    <>
      <FvStatusBar barStyle={STATUS_BAR_STYLE.DARK_CONTENT} />
      <ErrorComponent
        hasBackButton
        description={(isRefused && cart.cart?.statusMessage) || undefined}
        handleClick={cart.retry}
      />
      {cart.refetchInProgress && <PageSpinner />}
    </>
  );
}
