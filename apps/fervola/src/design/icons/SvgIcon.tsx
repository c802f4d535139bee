import type { ComponentType } from 'react';
import { View, type ViewProps } from 'react-native';

/** What a drawing is given: colour values, not keys of the theme. */
export type DrawingProps = { strokeColor?: string; fillColor?: string; testID?: string; gradient?: boolean };

type Props = ViewProps & Omit<DrawingProps, 'testID'> & { Icon?: ComponentType<DrawingProps> };

/** Puts a drawing into a view that carries its place on the screen. */
export function SvgIcon({
  Icon,
  strokeColor = 'text_Highest_Emphasis',
  fillColor = 'text_Highest_Emphasis',
  testID = 'svg-icon',
  gradient = true,
  children,
  ...rest
}: Props) {
  return (
    <View {...rest}>
      {Icon && <Icon strokeColor={strokeColor} fillColor={fillColor} testID={testID} gradient={gradient} />}
      {children}
    </View>
  );
}
