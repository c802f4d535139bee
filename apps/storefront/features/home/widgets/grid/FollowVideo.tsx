import { useEscapeKey } from '@platform/useEscapeKey';
import { useHardwareBack } from '@platform/useHardwareBack';
import { VideoPlayer } from '@platform/VideoPlayer';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Portal } from '@storefront/design/Portal';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useAppStateListener } from '@storefront/ui-kit/hooks/useAppStateListener';
import { getVideoUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COPIES } from './copies';

type Props = { onClose: () => void };

/** A video over the whole screen that shows how to follow a store, and closes at its end. */
export function FollowVideo({ onClose }: Props) {
  const { value } = useTheme();
  const { top } = useSafeAreaInsets();
  const [isAppOpen, setIsAppOpen] = useState(true);
  useAppStateListener(setIsAppOpen);
  useHardwareBack(onClose);
  useEscapeKey(onClose);

  const url = getVideoUrl('VIDEO/seller-you-love', { qualityAuto: 'eco' }, true);
  return (
    <Portal isModal>
      <View style={[styles.screen, { backgroundColor: value.text_Highest_Emphasis }]}>
        <VideoPlayer
          uri={url}
          poster={`${url}.png`}
          posterResizeMode="cover"
          muted
          loadAhead={2}
          paused={!isAppOpen}
          onEnd={onClose}
          style={StyleSheet.absoluteFill}
        />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={COPIES.CLOSE}
          hitSlop={8}
          onPress={onClose}
          style={[styles.close, { top: top + 16, backgroundColor: value['color-basic-15'] }]}
        >
          <SvgIcon icon="Close" width={12} height={12} color="color-basic-60" />
        </Pressable>
      </View>
    </Portal>
  );
}

const styles = StyleSheet.create({
  screen: StyleSheet.absoluteFill,
  close: {
    position: 'absolute',
    right: 16,
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
