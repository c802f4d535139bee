import { Icon, type IconType } from '@fervola/design/Icon';
import type { ComponentProps } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type IconProps = ComponentProps<typeof Icon>;

type Props = {
  handlePress?: () => void;
  type: IconType;
  size: number;
  fillColor?: IconProps['fillColor'];
  iconProps?: IconProps;
  customStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  testID?: string;
  accessibilityLabel: string;
};

const TOUCH_AREA = { top: 20, bottom: 20, left: 50, right: 20 };

export function IconButton({ handlePress, type, size, fillColor, iconProps, customStyle, ...rest }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={TOUCH_AREA}
      onPress={handlePress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed, customStyle]}
      {...rest}
    >
      <Icon type={type} size={size} fillColor={fillColor} {...iconProps} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
