import { useEscapeKey } from '@platform/useEscapeKey';
import { useHardwareBack } from '@platform/useHardwareBack';
import { VideoPlayer, type VideoPlayerProps } from '@platform/VideoPlayer';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Portal } from '@storefront/design/Portal';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

type Props = VideoPlayerProps & { onClose: () => void };

/** A full-screen video above everything else, with the system's controls. */
export function VideoFullScreen({ onClose, ...player }: Props) {
  const { value: theme } = useTheme();
  useHardwareBack(onClose);
  useEscapeKey(onClose);

  return (
    <Portal isModal>
      <View style={[StyleSheet.absoluteFill, { backgroundColor: theme['color-basic-100'] }]}>
        <VideoPlayer {...player} controls repeat style={StyleSheet.absoluteFill} onError={onClose} />
        <SafeAreaView edges={['top', 'left']} style={styles.close}>
          <SvgIcon icon="Close" width={18} height={18} color="color-basic-0" hitSlop={16} onPress={onClose} />
        </SafeAreaView>
      </View>
    </Portal>
  );
}

const styles = StyleSheet.create({
  close: {
    position: 'absolute',
    top: SpacingValue['space-x-large'],
    left: SpacingValue['space-medium'],
  },
});
