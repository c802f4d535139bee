import { useTheme } from '@storefront/design/theme/useTheme';
import { View, type ViewProps } from 'react-native';
import type { LineProps } from './Row';

/** A column of views on the page's background colour. */
export function Column({
  mainAxisAlignment: justifyContent = 'flex-start',
  crossAxisAlignment: alignItems = 'flex-start',
  flex = 1,
  style,
  ...rest
}: ViewProps & LineProps) {
  const { value } = useTheme();
  const backgroundColor = value['color-background-primary'];
  return (
    <View
      {...rest}
      style={[{ flexDirection: 'column', justifyContent, alignItems, flex, backgroundColor }, style]}
    />
  );
}
