import { memo, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { useChatKit } from './ChatKit';
import { imageUrl } from './mediaUrls';
import { useMediaSide } from './useMediaSide';

type Props = { full?: unknown; thumbnail?: unknown; style?: StyleProp<ViewStyle> };

/** On a wider screen the picture is already large enough, so it opens no gallery. */
const WIDEST_WITH_GALLERY = 768;

export const MessageViewImageMessage = memo(function MessageViewImageMessage({
  full,
  thumbnail,
  style,
}: Props) {
  const { CdnImage, ImageGallery, useTheme } = useChatKit();
  const { value: theme } = useTheme();
  const { width } = useWindowDimensions();
  const side = useMediaSide();
  const [isMissing, setIsMissing] = useState(false);
  const [isOpen, setIsOpen] = useState(false);

  const shown = thumbnail || full;
  if (!shown || isMissing) return null;
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Photo"
        onPress={() => setIsOpen(true)}
        style={[styles.picture, { backgroundColor: theme['color-basic-5'] }, style]}
      >
        <CdnImage
          id={imageUrl(String(shown))}
          width={side}
          height={side}
          resizeMode="cover"
          showLoader
          onError={() => setIsMissing(true)}
        />
      </Pressable>
      {isOpen && width <= WIDEST_WITH_GALLERY && (
        <ImageGallery images={imageUrl(String(full || shown))} visible onClose={() => setIsOpen(false)} />
      )}
    </>
  );
});

const styles = StyleSheet.create({ picture: { borderRadius: 16, overflow: 'hidden' } });
