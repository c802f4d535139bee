import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsInFront } from './useIsInFront';
import type { VideoPlayerProps } from './VideoPlayer';

export type { VideoHandle, VideoPlayerProps } from './VideoPlayer';

/** A browser blocks sound before the first touch of a page: then the video plays muted. */
async function play(video: HTMLVideoElement) {
  try {
    await video.play();
  } catch (error) {
    if ((error as Error).name !== 'NotAllowedError') return;
    video.muted = true;
    // If a browser also blocks the muted video, the poster stays.
    await video.play().catch(() => {});
  }
}

export function VideoPlayer({
  ref,
  uri,
  poster,
  resizeMode = 'contain',
  posterResizeMode = resizeMode,
  muted = false,
  paused = false,
  repeat = false,
  controls = false,
  style,
  testID,
  onLoadStart,
  onLoad,
  onReadyForDisplay,
  onProgress,
  onEnd,
  onError,
}: VideoPlayerProps) {
  const isInFront = useIsInFront();
  const element = useRef<HTMLVideoElement>(null);
  const [shown, setShown] = useState<string>();

  useEffect(() => {
    const video = element.current;
    if (!video || !uri) return;
    video.src = uri;
    return () => {
      // Frees the loaded data at once.
      video.removeAttribute('src');
      video.load();
    };
  }, [uri]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new video starts as the last one was
  useEffect(() => {
    const video = element.current;
    if (!video) return;
    video.muted = muted;
    if (paused) video.pause();
    else play(video);
  }, [uri, muted, paused]);

  // As on a phone, the video pauses while another screen covers it, and one with controls isn't started
  // again.
  const playsOn = !paused && !controls;
  useEffect(() => {
    const video = element.current;
    if (!isInFront) video?.pause();
    else if (video && playsOn) play(video);
  }, [isInFront, playsOn]);

  useImperativeHandle(ref, () => ({
    seek: seconds => {
      if (element.current) element.current.currentTime = seconds;
    },
    // The app's own player already fills the phone's screen.
    presentFullScreen: () => {},
  }));

  return (
    <View style={[styles.frame, style]} testID={testID}>
      {/* biome-ignore lint/a11y/useMediaCaption: sellers' clips come without captions */}
      <video
        ref={element}
        poster={poster}
        controls={controls}
        preload="metadata"
        playsInline
        style={{ width: '100%', height: '100%', objectFit: shown === uri ? resizeMode : posterResizeMode }}
        onLoadStart={onLoadStart}
        onLoadedMetadata={onLoad}
        onLoadedData={() => {
          setShown(uri);
          onReadyForDisplay?.();
        }}
        onTimeUpdate={({ currentTarget: video }) => onProgress?.(video.currentTime, video.duration)}
        onEnded={({ currentTarget: video }) => {
          onEnd?.();
          if (!repeat) return;
          video.currentTime = 0;
          play(video);
        }}
        onError={onError}
      />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
