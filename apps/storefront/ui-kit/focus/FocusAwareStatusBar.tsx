import { useIsFocused } from '@react-navigation/native';
import { StatusBar, type StatusBarProps } from 'react-native';

type Props = StatusBarProps & {
  /**
   * Without effect, as phones now draw every screen behind the status bar. The same goes for
   * `backgroundColor`.
   */
  translucent?: boolean;
  backgroundColor?: string;
};

/** Settings of the phone's status bar that apply while the screen is in front. */
export const FocusAwareStatusBar = (props: Props) => (useIsFocused() ? <StatusBar {...props} /> : null);
