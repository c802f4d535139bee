import { shouldHideBackButton } from '@fervola/graphql/clientState';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { SCREEN_WIDTH, STATUS_BAR_STYLE } from '@fervola/shell/constants';
import { toggleBottomBar, toggleStatusBar } from '@fervola/shell/host/hostBridge';
import { isAndroid } from '@fervola/shell/platformFlags';
import { BaseTheme } from '@foundation/theme/BaseTheme';
import { useIsInFront } from '@platform/useIsInFront';
import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { type ColorValue, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type BarStyle = (typeof STATUS_BAR_STYLE)[keyof typeof STATUS_BAR_STYLE];
type Props = { backgroundColor?: ColorValue; barStyle?: BarStyle };

/** Keeps the host's status bar and bottom bar right for the screen in view. */
export function useNativeBars({ barStyle }: Pick<Props, 'barStyle'>) {
  const isInFront = useIsInFront();
  const { name } = useRoute();

  useEffect(() => {
    if (!isInFront) return;
    toggleStatusBar(barStyle === STATUS_BAR_STYLE.LIGHT_CONTENT);
    const isHostsHome = name === AppRoutes.HomeScreens.HomeMain && shouldHideBackButton();
    toggleBottomBar(isHostsHome && !AppGlobals.isHomeNativeXpEnabled);
  }, [isInFront, name, barStyle]);
}

/** The strip under the status bar at the top of a screen. */
export function FvStatusBar({
  backgroundColor = BaseTheme.colors.light.background_Primary,
  barStyle = STATUS_BAR_STYLE.DARK_CONTENT,
}: Props) {
  useNativeBars({ barStyle });
  const { top } = useSafeAreaInsets();

  if (!isAndroid) return <StatusBar barStyle={barStyle} />;
  return <View testID="statusBar" style={[styles.strip, { height: top, backgroundColor }]} />;
}

const styles = StyleSheet.create({ strip: { position: 'absolute', top: 0, width: SCREEN_WIDTH } });
