import { VideoPlayer } from '@platform/VideoPlayer';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useTheme } from '@storefront/design/theme/useTheme';
import { getVideoUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { InView } from '@storefront/ui-kit/viewport/InView';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useFeedVideo } from '../useFeedVideo';
import { COPIES } from './copies';
import { PANEL_HEIGHT, PANEL_RADIUS, WINDOW_WIDTH } from './panel';

type Props = { videoId: string; widgetId: string; children: ReactNode };

/** The panel's video; its first picture shows until the widget has been seen. */
export function MediaCollectionVideo({ videoId, widgetId, children }: Props) {
  const { value } = useTheme();
  const { hasPlayer, paused, muted, toggleSound, followWindow } = useFeedVideo(widgetId, false);
  const size = { width: WINDOW_WIDTH, height: PANEL_HEIGHT };
  const url = getVideoUrl(videoId, { ...size, qualityAuto: 'eco' }, true);
  const poster = `${url}.png`;

  return (
    <InView onChange={followWindow} style={styles.panel}>
      {hasPlayer ? (
        <VideoPlayer
          uri={url}
          poster={poster}
          resizeMode="cover"
          repeat
          letsSleep
          loadAhead={2}
          paused={paused}
          muted={muted}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <CdnImage id={poster} style={StyleSheet.absoluteFill} />
      )}
      {children}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={muted ? COPIES.SOUND_ON : COPIES.SOUND_OFF}
        hitSlop={{ top: 4, bottom: 4 }}
        onPress={toggleSound}
        style={[styles.sound, { backgroundColor: value['color-basic-alpha-45'] }]}
      >
        <SvgIcon icon={muted ? 'VolumeMute' : 'VolumePlus'} width={16} height={16} color="color-basic-0" />
      </Pressable>
    </InView>
  );
}

const styles = StyleSheet.create({
  panel: { height: PANEL_HEIGHT, borderRadius: PANEL_RADIUS, overflow: 'hidden' },
  sound: {
    position: 'absolute',
    top: 12,
    right: 12,
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
