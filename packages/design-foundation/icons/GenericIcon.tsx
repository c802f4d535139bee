import type { ComponentType } from 'react';
import { View, type ViewProps } from 'react-native';
import type { ColorKey } from '../theme/colors';
import { useTheme } from '../theme/ThemeProvider';

type Drawing = ComponentType<{ strokeColor?: string; fillColor?: string; testID?: string }>;

type Props = ViewProps & {
  Icon: Drawing;
  strokeColor?: ColorKey | (string & {});
  fillColor?: ColorKey | (string & {});
};

export function GenericIcon({
  Icon,
  strokeColor = 'text_Highest_Emphasis',
  fillColor = 'text_Highest_Emphasis',
  // Tests and journeys use this spelling.
  testID = 'generc-icon',
  ...rest
}: Props) {
  const colors: Partial<Record<string, string>> = useTheme().colors;
  return (
    <View {...rest}>
      <Icon strokeColor={colors[strokeColor]} fillColor={colors[fillColor]} testID={testID} />
    </View>
  );
}
