import { spacePress } from '@platform/spacePress';
import { type ReactNode, useId } from 'react';
import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { SvgIcon } from '../icons/SvgIcon';
import { Text } from '../text/Text';
import { inkOn } from '../theme/inkOn';
import { themedStyles } from '../theme/themedStyles';
import { useTheme } from '../theme/useTheme';

type Props = Omit<PressableProps, 'children' | 'onPress'> & {
  checked?: boolean;
  onChange?: (checked: boolean) => void;
  /** The label; it can hold a press of its own, such as a link. */
  children?: ReactNode;
};

export function CheckBox({ checked = false, onChange, disabled, children, ...rest }: Props) {
  const { value } = useTheme();
  const change = () => onChange?.(!checked);
  const look = looks(value);
  const label = typeof children === 'string' ? children : undefined;
  const labelId = useId();

  const box = (
    <Pressable
      role="checkbox"
      aria-checked={checked}
      aria-label={label}
      aria-labelledby={label || !children ? undefined : labelId}
      hitSlop={10}
      {...rest}
      disabled={disabled}
      onPress={change}
      {...(!disabled && spacePress(change))}
    >
      <View style={[look.box, checked && look.checked]}>
        {checked && (
          <SvgIcon
            icon="Tick"
            width={16}
            height={16}
            strokeWidth={2.6}
            color={inkOn(value['color-primary'])}
          />
        )}
      </View>
    </Pressable>
  );
  if (!children) return disabled ? <View style={styles.disabled}>{box}</View> : box;

  return (
    <View style={[styles.row, disabled && styles.disabled]}>
      {box}
      {/* For fingers only: keyboards and screen readers find the label with the box. */}
      <Pressable accessible={false} tabIndex={-1} disabled={disabled} onPress={change} style={styles.label}>
        {label ? (
          <Text category="b2" importantForAccessibility="no">
            {label}
          </Text>
        ) : (
          <View id={labelId}>{children}</View>
        )}
      </Pressable>
    </View>
  );
}

const looks = themedStyles(theme =>
  StyleSheet.create({
    box: {
      width: 20,
      height: 20,
      borderRadius: 4,
      borderWidth: 1.5,
      borderColor: theme['color-basic-45'],
      alignItems: 'center',
      justifyContent: 'center',
    },
    checked: { borderColor: theme['color-primary'], backgroundColor: theme['color-primary'] },
  }),
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  // Aligns the label's first line with the box.
  label: { flexShrink: 1, paddingTop: 1 },
  disabled: { opacity: 0.5 },
});
