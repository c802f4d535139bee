import { useIsFocused } from '@react-navigation/native';
import { StatusBar, type StatusBarProps } from 'react-native';

type Props = StatusBarProps & {
  /** Phones draw every screen behind their bar by now, so these two change nothing there. */
  translucent?: boolean;
  backgroundColor?: string;
};

/** Settings of the phone's status bar that hold while their screen is in front. */
export const FocusAwareStatusBar = (props: Props) => (useIsFocused() ? <StatusBar {...props} /> : null);
