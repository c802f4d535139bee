import {
  type ColorValue,
  type StyleProp,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';
import type { TextVariant } from '../text/variants';
import { chipStyles } from './chipStyles';

export type InlineChipStyle = {
  selectedBgColor?: ColorValue | null;
  unselectedBgColor?: ColorValue | null;
  selectedBorderColor?: ColorValue | null;
  unselectedBorderColor?: ColorValue | null;
  selectedTextColor?: string | null;
  unselectedTextColor?: string | null;
  paddingVertical?: number;
  textVariant?: TextVariant;
};

type Props = Omit<TouchableOpacityProps, 'style'> & {
  isSelected?: boolean;
  customStyle?: InlineChipStyle | null;
  style?: StyleProp<ViewStyle>;
};

/** The frame of a chip. */
export function StyledInlineChip({ isSelected = false, customStyle, style, ...rest }: Props) {
  const backgroundColor = isSelected ? customStyle?.selectedBgColor : customStyle?.unselectedBgColor;
  const borderColor = isSelected ? customStyle?.selectedBorderColor : customStyle?.unselectedBorderColor;
  const paddingVertical = customStyle?.paddingVertical;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...rest}
      style={[
        chipStyles.chip,
        isSelected && chipStyles.selected,
        !!backgroundColor && { backgroundColor },
        !!borderColor && { borderColor },
        !!paddingVertical && { paddingVertical },
        style,
      ]}
    />
  );
}
