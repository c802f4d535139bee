import { useTheme } from '@storefront/design/theme/useTheme';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export type LineProps = {
  children?: ReactNode;
  mainAxisAlignment?: ViewStyle['justifyContent'];
  crossAxisAlignment?: ViewStyle['alignItems'];
  flex?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A row of views on the page's background colour. */
export function Row({
  children,
  mainAxisAlignment: justifyContent = 'flex-start',
  crossAxisAlignment: alignItems = 'center',
  flex = 1,
  style,
  testID,
}: LineProps) {
  const { value } = useTheme();
  const backgroundColor = value['color-background-primary'];
  return (
    <View
      testID={testID}
      style={[{ flexDirection: 'row', justifyContent, alignItems, flex, backgroundColor }, style]}
    >
      {children}
    </View>
  );
}
