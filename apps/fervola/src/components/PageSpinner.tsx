import { COLORS } from '@fervola/design/theme/colors';
import { passBackOn } from '@platform/passBackOn';
import { ActivityIndicator } from './ActivityIndicator';

type Props = { onRequestClose?: () => void };

/** Covers a page that is at work. The back key leads from the page as without it. */
export const PageSpinner = ({ onRequestClose = passBackOn }: Props) => (
  <ActivityIndicator
    isFullScreen
    size="large"
    color={COLORS.light.positive}
    onRequestClose={onRequestClose}
  />
);
