import { memo, use, useEffect, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ChatConversationContentContext } from './ChatConversationContentContext';
import { useChatKit } from './ChatKit';
import { posterUrl, videoUrl } from './mediaUrls';
import { useMediaSide } from './useMediaSide';

type Props = { video?: unknown; thumbnail?: unknown; messageId: string; style?: StyleProp<ViewStyle> };

/** A video's still picture; a press plays the video in full screen. */
export const MessageViewVideoMessage = memo(function MessageViewVideoMessage({
  video,
  thumbnail,
  messageId,
  style,
}: Props) {
  const { CdnImage, SvgIcon, VideoFullScreen } = useChatKit();
  const { onVisibilityChange } = use(ChatConversationContentContext);
  const side = useMediaSide();
  const [isOpen, setIsOpen] = useState(false);
  const [isPaused, setIsPaused] = useState(true);
  const [isMuted, setIsMuted] = useState(true);

  useEffect(
    () =>
      onVisibilityChange(messageId, (_, isVisible) => {
        if (isVisible) return;
        setIsPaused(true);
        setIsMuted(true);
      }),
    [onVisibilityChange, messageId],
  );

  const id = thumbnail || video;
  if (!id) return null;
  const close = () => {
    setIsOpen(false);
    setIsPaused(true);
  };
  return (
    <View style={[styles.video, style]}>
      <CdnImage id={posterUrl(String(id))} width={side} height={side} resizeMode="contain" />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Play video"
        onPress={() => setIsOpen(true)}
        style={[styles.disc, !isPaused && styles.playing]}
      >
        <SvgIcon icon={isPaused ? 'Play' : 'Paused'} width={40} height={40} />
      </Pressable>
      {isOpen && (
        <VideoFullScreen
          uri={videoUrl(String(id))}
          muted={isMuted}
          paused={isPaused}
          onLoad={() => {
            setIsPaused(false);
            setIsMuted(false);
          }}
          onEnd={() => setIsPaused(true)}
          onClose={close}
        />
      )}
    </View>
  );
});

const DISC = 74;

const styles = StyleSheet.create({
  video: {
    borderRadius: 16,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#000',
  },
  disc: {
    position: 'absolute',
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
    opacity: 0.7,
  },
  playing: { opacity: 0 },
});
