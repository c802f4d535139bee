import { spacePress } from '@platform/spacePress';
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { Text } from '../text/Text';
import { type Color, colorOf } from '../theme/colorOf';
import { useTheme } from '../theme/useTheme';

type Props = Omit<PressableProps, 'children' | 'onPress'> & {
  checked?: boolean;
  onChange?: (checked: boolean) => void;
  color?: Color;
  /** The label; a press on it counts too. */
  children?: ReactNode;
};

export function RadioButton({
  checked = false,
  onChange,
  color = 'color-primary',
  disabled,
  children,
  ...rest
}: Props) {
  const { value } = useTheme();
  const change = () => onChange?.(!checked);
  const ink = colorOf(value, color);

  return (
    <Pressable
      role="radio"
      aria-checked={checked}
      hitSlop={10}
      {...rest}
      disabled={disabled}
      onPress={change}
      {...(!disabled && spacePress(change))}
    >
      <View style={[styles.row, disabled && styles.disabled]}>
        <View style={[styles.ring, { borderColor: checked ? ink : value['color-basic-45'] }]}>
          {checked && <View style={[styles.dot, { backgroundColor: ink }]} />}
        </View>
        {typeof children === 'string' ? (
          <Text category="b2" style={styles.label}>
            {children}
          </Text>
        ) : (
          children
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
  label: { flexShrink: 1 },
  disabled: { opacity: 0.5 },
});
