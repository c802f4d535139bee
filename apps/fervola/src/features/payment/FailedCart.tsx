import { ErrorComponent } from '@fervola/components/ErrorComponent';
import { FvStatusBar } from '@fervola/components/FvStatusBar';
import { PageSpinner } from '@fervola/components/PageSpinner';
import { STATUS_BAR_STYLE } from '@fervola/shell/constants';

/** In place of a cart that could not be priced. */
export const FailedCart = ({ isBusy, retry }: { isBusy: boolean; retry: () => void }) => (
  <>
    <FvStatusBar barStyle={STATUS_BAR_STYLE.DARK_CONTENT} />
    <ErrorComponent hasBackButton handleClick={retry} />
    {isBusy && <PageSpinner />}
  </>
);
