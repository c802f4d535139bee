import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import {
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { ViewerHighlight } from './ViewerHighlight';

export type CircleLook = {
  /** The picture's size, in points. */
  avatarSize?: number;
  /** The colours of rings and names: "pressed" for seen groups, "unpressed" for new ones. */
  pressedBorderColor?: string;
  unPressedBorderColor?: string;
  pressedAvatarTextColor?: string;
  unPressedAvatarTextColor?: string;
  avatarTextStyle?: StyleProp<TextStyle>;
  avatarImageStyle?: StyleProp<ImageStyle>;
  avatarWrapperStyle?: StyleProp<ViewStyle>;
};

type Props = CircleLook & {
  highlight: ViewerHighlight;
  isFirst: boolean;
  showText: boolean;
  onPress: () => void;
};

/** One group of stories: its picture in a ring, which is thinner once the group has been seen. */
export function StoryCircleListItem({
  highlight: { user_name, user_image, stories, seen = false },
  isFirst,
  showText,
  onPress,
  avatarSize: size = 72,
  pressedBorderColor,
  unPressedBorderColor,
  pressedAvatarTextColor,
  unPressedAvatarTextColor,
  avatarTextStyle,
  avatarImageStyle,
  avatarWrapperStyle,
}: Props) {
  const { value } = useTheme();
  const borderColor = (seen ? pressedBorderColor : unPressedBorderColor) ?? value['color-basic-30'];
  const ring = {
    width: size + 8,
    height: size + 8,
    borderRadius: size,
    borderColor,
    borderWidth: seen ? 1 : 2,
  };

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={user_name}
      onPress={onPress}
      style={({ pressed }) => [styles.circle, isFirst && styles.first, pressed && styles.pressed]}
    >
      <View style={[styles.ring, ring, avatarWrapperStyle]}>
        <CdnImage
          id={user_image || stories[0]?.story_image}
          width={size}
          height={size}
          showLoader
          style={[{ borderRadius: size / 2 }, avatarImageStyle]}
        />
      </View>
      {showText && (
        <Text
          category="b3"
          weight="medium"
          numberOfLines={1}
          color={seen ? pressedAvatarTextColor : unPressedAvatarTextColor}
          style={[styles.name, { width: size + 16 }, avatarTextStyle]}
        >
          {user_name}
        </Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', marginHorizontal: SpacingValue['space-small'] },
  first: { marginLeft: 2 * SpacingValue['space-small'] },
  pressed: { opacity: 0.6 },
  ring: { alignItems: 'center', justifyContent: 'center' },
  name: { marginTop: SpacingValue['space-x-small'], textAlign: 'center' },
});
