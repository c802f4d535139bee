import { type ActivityIndicatorProps, ActivityIndicator as NativeIndicator } from 'react-native';
import { type Color, colorOf } from '../theme/colorOf';
import { useTheme } from '../theme/useTheme';

type Props = Omit<ActivityIndicatorProps, 'color' | 'animating'> & { color?: Color };

export function ActivityIndicator({ color = 'color-primary', ...rest }: Props) {
  const { value } = useTheme();
  return <NativeIndicator {...rest} color={colorOf(value, color)} />;
}
