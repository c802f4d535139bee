import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { ImageCarouselModal } from '@storefront/ui-kit/media/gallery/ImageCarouselModal';
import { IOScrollView } from '@storefront/ui-kit/viewport/IOScrollView';
import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { StoryHighlight } from '../../data/StoreDetail';

type Props = {
  highlights: StoryHighlight[];
  /** Opened at once. */
  storyId?: string;
  storiesProps?: {
    avatarSize?: number;
    unPressedBorderColor?: string;
    avatarWrapperStyle?: StyleProp<ViewStyle>;
  };
};

const picturesOf = ({ stories }: StoryHighlight) =>
  stories.filter(({ media }) => media.type === 'IMAGE').map(({ media }) => media.mediaId);

/** The seller's stories by subject; a press shows their pictures. */
export function StoreStories({ highlights, storyId, storiesProps = {} }: Props) {
  const { value } = useTheme();
  const [open, setOpen] = useState(() =>
    highlights.find(({ stories }) => stories.some(({ id }) => id === storyId)),
  );
  const { avatarSize: size = 72, unPressedBorderColor = value['color-basic-30'] } = storiesProps;
  const ring = { width: size + 8, height: size + 8, borderRadius: size, borderColor: unPressedBorderColor };

  return (
    <>
      <IOScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {highlights.map(highlight => (
          <Pressable
            key={highlight.id}
            accessibilityRole="button"
            onPress={() => setOpen(highlight)}
            style={({ pressed }) => [{ width: size + 16 }, styles.story, pressed && styles.pressed]}
          >
            <View style={[styles.ring, ring, storiesProps.avatarWrapperStyle]}>
              <CdnImage
                id={highlight.coverImage || picturesOf(highlight)[0]}
                width={size}
                height={size}
                style={{ borderRadius: size / 2 }}
              />
            </View>
            <Text category="b3" weight="medium" numberOfLines={1}>
              {highlight.title}
            </Text>
          </Pressable>
        ))}
      </IOScrollView>
      {open && (
        <ImageCarouselModal
          visible
          images={picturesOf(open)}
          HeaderComponent={CloseButton}
          onClose={() => setOpen(undefined)}
        />
      )}
    </>
  );
}

function CloseButton({ onClose }: { onClose?: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Close"
      hitSlop={12}
      onPress={onClose}
      style={[styles.close, { top: top + 24 }]}
    >
      <SvgIcon icon="Close" width={16} height={16} color="color-basic-0" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: 12 },
  story: { alignItems: 'center', gap: 8 },
  pressed: { opacity: 0.6 },
  ring: { alignItems: 'center', justifyContent: 'center', borderWidth: 2 },
  close: { position: 'absolute', right: 24, zIndex: 1 },
});
