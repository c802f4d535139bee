import { COLORS } from '@fervola/design/theme/colors';
import type { ComponentProps } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppBar, type AppBarProps } from './AppBar';
import { FvStatusBar } from './FvStatusBar';

type Props = Omit<ComponentProps<typeof SafeAreaView>, 'edges'> & {
  safeAreaEdges?: ComponentProps<typeof SafeAreaView>['edges'];
  showStatusBar?: boolean;
  statusBarBackgroundColor?: ColorValue;
  barStyle?: ComponentProps<typeof FvStatusBar>['barStyle'];
  showAppBar?: boolean;
  appBarProps?: AppBarProps;
};

/** The frame of every screen: clear of the phone's edges, with the host's bars set for it. */
export function FvPageWrapper({
  safeAreaEdges,
  style,
  showStatusBar = false,
  statusBarBackgroundColor,
  barStyle,
  showAppBar = false,
  appBarProps,
  children,
  ...rest
}: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <SafeAreaView testID="fvPageWrapper" edges={safeAreaEdges} style={[styles.page, style]} {...rest}>
      {showStatusBar && (
        <View testID="statusBar" style={{ height: top, backgroundColor: statusBarBackgroundColor }}>
          <FvStatusBar backgroundColor={statusBarBackgroundColor} barStyle={barStyle} />
        </View>
      )}
      {showAppBar && <AppBar {...appBarProps} />}
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.light.background_Primary },
});
