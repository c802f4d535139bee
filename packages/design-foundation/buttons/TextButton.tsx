import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, type TouchableOpacityProps, type ViewStyle } from 'react-native';
import { Text } from '../text/Text';
import type { ColorKey } from '../theme/colors';
import { useThrottledPress } from './useThrottledPress';

type Props = Omit<TouchableOpacityProps, 'style' | 'children' | 'disabled'> & {
  buttonSize?: 'small' | 'medium' | (string & {});
  color?: ColorKey | (string & {});
  isDisabled?: boolean;
  /** In milliseconds; further presses within this time are ignored. */
  throttleDuration?: number;
  style?: StyleProp<ViewStyle>;
  /** The label. */
  children?: ReactNode;
};

export function TextButton({
  buttonSize,
  color = 'primary',
  isDisabled,
  onPress,
  throttleDuration,
  style,
  children,
  ...rest
}: Props) {
  const press = useThrottledPress(onPress, throttleDuration);
  return (
    <TouchableOpacity
      activeOpacity={0.7}
      accessibilityRole="button"
      hitSlop={12}
      {...rest}
      disabled={isDisabled}
      onPress={press}
      style={[{ width: '100%', elevation: 5 }, style]}
    >
      <Text
        variant={buttonSize === 'medium' ? 'button_Text_BT2' : 'button_Text_BT5'}
        color={isDisabled ? 'text_Low_Emphasis' : color}
        textAlign="center"
        numberOfLines={1}
        testID="button-label"
      >
        {children}
      </Text>
    </TouchableOpacity>
  );
}
