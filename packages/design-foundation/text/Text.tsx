import type { ComponentProps } from 'react';
import { Text as NativeText, PixelRatio, processColor, type TextStyle } from 'react-native';
import type { ColorMode } from '../theme/BaseTheme';
import type { ColorKey } from '../theme/colors';
import { useTheme } from '../theme/ThemeProvider';
import type { FontSettings, TextVariant } from '../theme/typography';
import { fontStyle } from './fontStyle';

type Props = ComponentProps<typeof NativeText> & {
  variant?: TextVariant;
  /** A colour of the theme; any other text is used if it is a valid colour. */
  color?: ColorKey | (string & {});
  /** Replaces `color`. */
  customColor?: Partial<Record<ColorMode, string>>;
  maxLines?: number;
  minLines?: number;
  /** The font's weight, if the variant has none of its own. */
  fontWeight?: number;
  textAlign?: TextStyle['textAlign'];
};

export function Text({
  variant = 'body_B3_Reg',
  color = 'text_High_Emphasis',
  customColor,
  maxLines,
  minLines,
  fontWeight,
  textAlign = 'left',
  testID = 'text-container',
  style,
  ...rest
}: Props) {
  const { theme, colorMode, colors } = useTheme();
  const typography: Partial<Record<string, FontSettings>> = theme.typography;
  const font = fontStyle(typography[variant] ?? theme.typography.body_B3_Reg, fontWeight);

  return (
    <NativeText
      testID={testID}
      numberOfLines={maxLines}
      {...rest}
      style={[
        font,
        { textAlign, color: customColor ? customColor[colorMode] : readColor(colors, color) },
        maxLines !== undefined && { overflow: 'hidden', width: '100%' },
        minLines !== undefined && {
          minHeight: minLines * Number(font.lineHeight) * PixelRatio.getFontScale(),
        },
        style,
      ]}
    />
  );
}

function readColor(colors: Partial<Record<string, string>>, color: string) {
  return colors[color] ?? (processColor(color) == null ? undefined : color);
}
