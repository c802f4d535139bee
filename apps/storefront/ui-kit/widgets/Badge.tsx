import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

type Props = ComponentProps<typeof View> & {
  count?: number | string;
  size?: number;
  textStyle?: StyleProp<TextStyle>;
};

/** Leaves most of the icon free. */
const LARGEST_TEXT = 1.3;

/** A number on the corner of an icon; hidden when it is 0. */
export function Badge({ count = 0, size = 20, style, textStyle, ...rest }: Props) {
  const { value } = useTheme();
  if (!count || Number(count) === 0) return null;

  const look = {
    minHeight: size,
    minWidth: size,
    borderRadius: size,
    borderColor: value['color-basic-0'],
    backgroundColor: value['color-critical-400'],
  };
  return (
    <View pointerEvents="none" {...rest} style={[styles.box, look, style]}>
      <Text
        category="b3"
        weight="medium"
        color="color-basic-0"
        numberOfLines={1}
        maxFontSizeMultiplier={LARGEST_TEXT}
        style={[styles.count, textStyle]}
      >
        {count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 2,
    paddingHorizontal: 4,
    paddingVertical: 1,
  },
  count: { fontSize: 10, lineHeight: 12 },
});
