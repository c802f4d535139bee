import { ScreenModal } from '@fervola/design/ScreenModal';
import { COLORS } from '@fervola/design/theme/colors';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@fervola/shell/constants';
import { ActivityIndicator as Spinner, StyleSheet, View } from 'react-native';

type Props = {
  size?: 'small' | 'large';
  color?: string;
  /** Covers the whole screen, so that nothing can be pressed meanwhile. */
  isFullScreen?: boolean;
  /** What the back key does while the indicator covers the screen; by default nothing. */
  onRequestClose?: () => void;
};

export function ActivityIndicator({
  size = 'small',
  color = COLORS.custom.orange,
  isFullScreen = false,
  onRequestClose,
}: Props) {
  const spinner = <Spinner testID="activityIndicator" size={size} color={color} />;
  if (!isFullScreen) return spinner;
  return (
    <ScreenModal
      testID="modalActivity"
      transparent
      visible
      isLoader
      statusBarTranslucent
      onRequestClose={onRequestClose}
    >
      <View style={styles.screen}>{spinner}</View>
    </ScreenModal>
  );
}

const styles = StyleSheet.create({
  screen: {
    width: SCREEN_WIDTH,
    height: SCREEN_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.custom.overlay,
  },
});
