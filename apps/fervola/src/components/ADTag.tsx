import { Text } from '@fervola/design/text/Text';
import { getVariant } from '@fervola/design/utilities/getVariant';
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

type Props = {
  label?: string | null;
  textStyle?: { variant?: string | null; color?: string | null } | null;
  customTextStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  position?: { x?: number | null; y?: number | null } | null;
  /**
   * The position is a share of the parent, from its lower left corner; otherwise it is in points from the
   * upper right one.
   */
  isPercent?: boolean;
};

/** Tells a promoted tile from the others. */
export const ADTag = memo(function ADTag({
  label,
  textStyle,
  customTextStyle,
  containerStyle,
  position,
  isPercent = true,
}: Props) {
  const { x, y } = { x: position?.x ?? 0, y: position?.y ?? 0 };
  const place: ViewStyle = isPercent ? { left: `${x}%`, top: `${100 - y}%` } : { right: x, top: y };
  return (
    <View style={[styles.tag, place, containerStyle]}>
      <Text
        variant={getVariant(textStyle?.variant, 'body_B3_Reg')}
        color={textStyle?.color || undefined}
        style={customTextStyle}
      >
        {label}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({ tag: { position: 'absolute', zIndex: 1, borderRadius: 4 } });
