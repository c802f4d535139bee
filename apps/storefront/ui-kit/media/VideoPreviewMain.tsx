import { type VideoHandle, VideoPlayer } from '@platform/VideoPlayer';
import { type Ref, useEffect, useEffectEvent } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useScreenFocus } from '../focus/useScreenFocus';
import { TEST_ID } from './mediaConstants';

type Props = {
  videoUrl: string;
  thumbUrl: string;
  videoStyle: StyleProp<ViewStyle>;
  muted: boolean;
  paused: boolean;
  onVideoEnd: () => void;
  onMediaLoadStart: () => void;
  onMediaLoadEnd: () => void;
  /** Called when the screen loses the focus, and when the player unmounts. */
  doPause: () => void;
  videoRef: Ref<VideoHandle>;
};

/** The player inside a tile. */
export function VideoPreviewMain({
  videoUrl,
  thumbUrl,
  videoStyle,
  muted,
  paused,
  onVideoEnd,
  onMediaLoadStart,
  onMediaLoadEnd,
  doPause,
  videoRef,
}: Props) {
  const pause = useEffectEvent(doPause);
  useEffect(() => () => pause(), []);
  useScreenFocus(isFocused => {
    if (!isFocused) doPause();
  });

  return (
    <VideoPlayer
      ref={videoRef}
      uri={videoUrl}
      poster={thumbUrl}
      muted={muted}
      paused={paused}
      repeat
      style={videoStyle}
      testID={TEST_ID.VIDEO_PREVIEW}
      onLoadStart={onMediaLoadStart}
      onReadyForDisplay={onMediaLoadEnd}
      onEnd={onVideoEnd}
    />
  );
}
