import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { type ComponentProps, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CdnImage } from '../CdnImage';

type Props = {
  images?: string[];
  /** The side of a thumbnail. */
  size?: number;
  onImageClick?: (index: number) => void;
  imageStyles?: ComponentProps<typeof CdnImage>['style'];
  optimizedDpr?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  iconSize?: number;
  imagesVisible?: number;
};

/** A row of thumbnails, the last of which shows the number of further ones. */
export function ImageList({
  images = [],
  size = 50,
  onImageClick,
  imageStyles,
  optimizedDpr = true,
  containerStyles,
  iconSize = 12,
  imagesVisible = 4,
}: Props) {
  const { value: theme } = useTheme();
  const [isExpanded, setIsExpanded] = useState(false);
  const hidden = isExpanded ? 0 : images.length - imagesVisible;

  return (
    <View style={[styles.row, containerStyles]}>
      {(hidden > 0 ? images.slice(0, imagesVisible) : images).map((id, index) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: a picture may be there twice
          key={`${id}${index}`}
          accessibilityRole="button"
          accessibilityLabel={`Photo ${index + 1} of ${images.length}`}
          onPress={() => onImageClick?.(index)}
          style={[styles.thumbnail, { backgroundColor: theme['color-basic-5'] }]}
        >
          <CdnImage
            id={id}
            width={size}
            height={size}
            showLoader
            optimizedDpr={optimizedDpr}
            style={imageStyles}
          />
          <View style={[styles.badge, { backgroundColor: theme['color-basic-alpha-60'] }]}>
            <SvgIcon icon="Expand" width={iconSize} height={iconSize} color="color-basic-0" />
          </View>
        </Pressable>
      ))}
      {hidden > 0 && (
        <Pressable
          accessibilityRole="button"
          onPress={() => setIsExpanded(true)}
          style={[
            styles.more,
            {
              width: size,
              height: size,
              borderColor: theme['color-positive-500'],
              backgroundColor: theme['color-positive-25'],
            },
          ]}
        >
          <Text category="btn5" color="color-positive-500" style={styles.count}>{`+ ${hidden}`}</Text>
          <Text category="btn5" color="color-positive-500" style={styles.count}>
            more
          </Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  thumbnail: { borderRadius: 8, overflow: 'hidden' },
  badge: {
    position: 'absolute',
    right: 2,
    bottom: 2,
    padding: SpacingValue['space-xx-small'],
    borderRadius: 16,
  },
  more: {
    justifyContent: 'center',
    paddingVertical: SpacingValue['space-small'],
    paddingHorizontal: SpacingValue['space-x-small'],
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 4,
  },
  count: { textAlign: 'center' },
});
