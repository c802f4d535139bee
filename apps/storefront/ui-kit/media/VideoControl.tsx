import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { StyleSheet, View } from 'react-native';
import { TEST_ID, VIDEO_CONTROL_ICON } from './mediaConstants';

type Size = { width: number; height: number };

type Props = {
  onPress?: () => void;
  paused: boolean;
  playControlDimension: { container: Size; icon: Size };
};

/** The round button in the middle of a video. While the video plays it is invisible, but can still be pressed. */
export function VideoControl({ onPress, paused, playControlDimension: { container, icon } }: Props) {
  const { value: theme } = useTheme();
  return (
    <View
      pointerEvents="box-none"
      style={[
        styles.badge,
        container,
        { backgroundColor: theme['color-basic-100'], opacity: paused ? 0.7 : 0 },
        { marginTop: -container.height / 2, marginLeft: -container.width / 2 },
      ]}
    >
      <SvgIcon
        icon={paused ? VIDEO_CONTROL_ICON.play : VIDEO_CONTROL_ICON.pause}
        {...icon}
        color="color-basic-0"
        style={styles.icon}
        hitSlop={(container.width - icon.width) / 2}
        testID={TEST_ID.VIDEO_PREVIEW_CONTROL}
        accessibilityLabel={paused ? 'Play' : 'Pause'}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
  },
  // Moves the triangle to its optical centre.
  icon: { marginLeft: SpacingValue['space-xxx-small'] },
});
