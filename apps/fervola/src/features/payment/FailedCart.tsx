import { ActivityIndicator } from '@fervola/components/ActivityIndicator';
import { ErrorComponent } from '@fervola/components/ErrorComponent';
import { FvStatusBar } from '@fervola/components/FvStatusBar';
import { COLORS } from '@fervola/design/theme/colors';
import { STATUS_BAR_STYLE } from '@fervola/shell/constants';
import { passBackOn } from '@platform/passBackOn';

/** In place of a cart that could not be priced. */
export const FailedCart = ({ isBusy, retry }: { isBusy: boolean; retry: () => void }) => (
  <>
    <FvStatusBar barStyle={STATUS_BAR_STYLE.DARK_CONTENT} />
    <ErrorComponent hasBackButton handleClick={retry} />
    {isBusy && (
      <ActivityIndicator
        isFullScreen
        size="large"
        color={COLORS.light.positive}
        onRequestClose={passBackOn}
      />
    )}
  </>
);
