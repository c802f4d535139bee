import { COLORS } from '@fervola/design/theme/colors';
import { passBackOn } from '@platform/passBackOn';
import { ActivityIndicator } from './ActivityIndicator';

type Props = { onRequestClose?: () => void };

/** Covers a page while it works. The back key still leaves the page. */
export const PageSpinner = ({ onRequestClose = passBackOn }: Props) => (
  <ActivityIndicator
    isFullScreen
    size="large"
    color={COLORS.light.positive}
    onRequestClose={onRequestClose}
  />
);
