import { type Color, colorOf } from '@storefront/design/theme/colorOf';
import { useTheme } from '@storefront/design/theme/useTheme';
import { type DimensionValue, View } from 'react-native';

type Props = {
  height: number;
  width?: DimensionValue;
  bgColor?: Color;
  borderRadius?: number;
  marginTop?: number;
};

/** A grey block that stands for loading content. */
export function Slate({
  height,
  width = '100%',
  bgColor = 'color-basic-5',
  borderRadius = 4,
  marginTop = 0,
}: Props) {
  const { value } = useTheme();
  return (
    <View style={{ height, width, borderRadius, marginTop, backgroundColor: colorOf(value, bgColor) }} />
  );
}
