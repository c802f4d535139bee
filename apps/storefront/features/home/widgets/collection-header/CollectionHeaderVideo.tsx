import { VideoPlayer } from '@platform/VideoPlayer';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { type Color, colorOf } from '@storefront/design/theme/colorOf';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { RootRoutes } from '@storefront/navigation/routes';
import { getVideoUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { InView } from '@storefront/ui-kit/viewport/InView';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFeedVideo } from '../useFeedVideo';

type Props = { videoId: string; widgetId: string; children: ReactNode };

const PROPORTION = 1.77;

/**
 * A video as tall as the phone. It plays while in sight, and is silent until the shopper turns the sound on.
 */
export function CollectionHeaderVideo({ videoId, widgetId, children }: Props) {
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  const { paused, muted, toggleSound, followWindow } = useFeedVideo(widgetId, true);
  const url = getVideoUrl(videoId, { qualityAuto: 'eco' }, true);

  const close = () => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.navigate('DorivHome', { screen: 'Explore' });
  };
  return (
    <InView onChange={followWindow} style={{ height: Math.ceil(PROPORTION * width) }}>
      <VideoPlayer
        uri={url}
        poster={`${url}.png`}
        resizeMode="cover"
        repeat
        loadAhead={2}
        paused={paused}
        muted={muted}
        style={styles.video}
      />
      {children}
      <View style={[styles.controls, { top }]}>
        <Control
          label="Close"
          icon="Close"
          size={12}
          color="color-basic-60"
          ground="color-basic-15"
          onPress={close}
        />
        <Control
          label={muted ? 'Sound on' : 'Sound off'}
          icon={muted ? 'VolumeMute' : 'VolumePlus'}
          size={16}
          color="color-basic-0"
          ground="color-basic-alpha-45"
          onPress={toggleSound}
        />
      </View>
    </InView>
  );
}

type ControlProps = {
  label: string;
  icon: IconName;
  size: number;
  color: string;
  ground: Color;
  onPress: () => void;
};

function Control({ label, icon, size, color, ground, onPress }: ControlProps) {
  const { value } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={{ top: 4, bottom: 4 }}
      onPress={onPress}
      style={[styles.control, { backgroundColor: colorOf(value, ground) }]}
    >
      <SvgIcon icon={icon} width={size} height={size} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  video: { ...StyleSheet.absoluteFill, borderBottomLeftRadius: 20, borderBottomRightRadius: 20 },
  controls: {
    position: 'absolute',
    left: 16,
    right: 16,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: 8,
  },
  control: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
});
