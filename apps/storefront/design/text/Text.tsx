import { type ComponentProps, memo } from 'react';
import { Text as NativeText } from 'react-native';
import { useTheme } from '../theme/useTheme';
import { type TextColor, textColor } from './textColor';
import { type TextCategory, textStyle } from './textStyle';
import type { TextWeight } from './typeRamp';

type Props = ComponentProps<typeof NativeText> & {
  category?: TextCategory;
  weight?: TextWeight;
  /** An emphasis ("high", "medium", …), a colour of the theme, or any colour. */
  color?: TextColor;
};

export const Text = memo(function Text({ category = 'b1', weight, color = 'high', style, ...rest }: Props) {
  const { value } = useTheme();
  return (
    <NativeText {...rest} style={[textStyle(category, weight), { color: textColor(value, color) }, style]} />
  );
});
