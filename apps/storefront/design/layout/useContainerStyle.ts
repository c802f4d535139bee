import type { ViewStyle } from 'react-native';
import type { ScreenMap } from './ScreenSize';
import { useByScreen, useSelectScreen } from './useSelectScreen';

type Options = {
  /** As wide as the window on every screen. */
  fluid?: boolean;
  disableGutters?: boolean | ScreenMap<boolean>;
  gutterSize?: number;
  maxWidth?: number;
};

/** The centred page column. */
export function useContainerStyle({
  fluid,
  disableGutters,
  gutterSize = 16,
  maxWidth,
}: Options = {}): ViewStyle {
  const widest = useSelectScreen<number | undefined>({ lg: 1032, md: 900, default: undefined });
  const gutters = useByScreen(disableGutters) ? 0 : gutterSize;
  return {
    width: '100%',
    maxWidth: fluid ? undefined : (maxWidth ?? widest),
    alignSelf: 'center',
    paddingHorizontal: gutters,
  };
}
