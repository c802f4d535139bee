import type { ComponentProps } from 'react';
import { View } from 'react-native';
import type { ScreenMap } from './ScreenSize';
import { useContainerStyle } from './useContainerStyle';

type Props = ComponentProps<typeof View> & { fluid?: boolean; disableGutters?: boolean | ScreenMap<boolean> };

export function Container({ fluid, disableGutters, style, ...rest }: Props) {
  const container = useContainerStyle({ fluid, disableGutters });
  return <View {...rest} style={[container, style]} />;
}
