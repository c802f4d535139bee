import { type ComponentType, isValidElement, memo, type ReactElement, type ReactNode } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '../text/Text';
import type { TypeCategory } from '../text/typeRamp';
import { ElevationValue } from '../theme/ElevationValue';
import { inkOn } from '../theme/inkOn';
import { elevationLevel } from '../theme/shadow';
import { themedStyles } from '../theme/themedStyles';
import { useTheme } from '../theme/useTheme';

export type ButtonSize = 'tiny' | 'small' | 'medium' | 'large';
export type ButtonColor =
  | 'primary'
  | 'secondary'
  | 'tertiary'
  | 'positive'
  | 'critical'
  | 'warning'
  | 'rn_dls_primary'
  | 'rn_dls_tertiary'
  | 'rn_dls_critical';

type Accessory = ReactElement | ComponentType | null | false;

type Props = Omit<PressableProps, 'children' | 'style'> & {
  /** The label, or an element that takes its place. */
  children?: ReactNode;
  size?: ButtonSize;
  color?: ButtonColor;
  elevation?: number;
  disableElevation?: boolean;
  accessoryLeft?: Accessory;
  accessoryRight?: Accessory;
  /** "end" puts the label and the accessory at the two ends. */
  accessoryAlignment?: 'center' | 'end';
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
};

export const Button = memo(function Button({
  children,
  size = 'medium',
  color = 'primary',
  elevation = 4,
  disableElevation,
  accessoryLeft,
  accessoryRight,
  accessoryAlignment = 'center',
  style,
  textStyle,
  textContainerStyle,
  disabled,
  ...rest
}: Props) {
  const { value } = useTheme();
  const look = looks(value)[color];
  const { category, slop } = SIZES[size];
  const own = StyleSheet.flatten(style);
  const level = disabled || disableElevation || look.isFlat ? 0 : elevationLevel(own?.elevation ?? elevation);
  const { fontScale } = useWindowDimensions();

  const label = isValidElement(children) ? (
    children
  ) : (
    <Text
      category={category}
      weight="bold"
      color={look.ink}
      numberOfLines={fontScale > 1 ? 3 : 1}
      style={[styles.label, styles.text, textStyle]}
    >
      {children}
    </Text>
  );

  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={slop}
      {...rest}
      disabled={disabled}
      style={({ pressed }) => [
        styles.button,
        boxes[size],
        look.box,
        accessoryAlignment === 'end' && styles.spread,
        pressed && look.pressed,
        ElevationValue[level],
        style,
        fontScale > 1 && own && grown(own, fontScale),
        !level && ElevationValue[0],
        disabled && styles.disabled,
      ]}
    >
      {draw(accessoryLeft)}
      {textContainerStyle ? <View style={[styles.label, textContainerStyle]}>{label}</View> : label}
      {draw(accessoryRight)}
    </Pressable>
  );
});

/** Lets a size grow with the phone's font size, so that its label still fits, if need be on several lines. */
const grown = ({ height, width, maxWidth }: ViewStyle, by: number): ViewStyle => ({
  ...(typeof height === 'number' && { height: 'auto', minHeight: height * by }),
  ...(typeof width === 'number' && { width: width * by, maxWidth: '100%' }),
  ...(typeof maxWidth === 'number' && { maxWidth: maxWidth * by }),
});

function draw(Accessory: Accessory | undefined) {
  if (!Accessory || isValidElement(Accessory)) return Accessory;
  const Component = Accessory as ComponentType;
  return <Component />;
}

const SIZES: Record<ButtonSize, { category: TypeCategory; slop?: number }> = {
  tiny: { category: 'btn5', slop: 8 },
  small: { category: 'btn4', slop: 4 },
  medium: { category: 'btn3' },
  large: { category: 'btn2' },
};

const boxes = StyleSheet.create({
  tiny: { minHeight: 24, paddingHorizontal: 8, paddingVertical: 2 },
  small: { minHeight: 32, paddingHorizontal: 12, paddingVertical: 4 },
  medium: { minHeight: 40, paddingHorizontal: 16, paddingVertical: 8 },
  large: { minHeight: 48, paddingHorizontal: 20, paddingVertical: 10 },
});

type Look = { ink: string; box: ViewStyle; pressed: ViewStyle; isFlat?: boolean };

const looks = themedStyles((theme): Record<ButtonColor, Look> => {
  const filled = (role: FilledRole, borderRadius = 8): Look => ({
    ink: inkOn(theme[`color-${role}`]),
    box: { backgroundColor: theme[`color-${role}`], borderRadius },
    pressed: { backgroundColor: theme[`color-${role}-600`] },
  });
  const flat = (borderRadius = 8): Look => ({
    ink: theme['color-primary'],
    box: { borderRadius },
    pressed: { backgroundColor: theme['color-primary-25'] },
    isFlat: true,
  });

  return {
    primary: filled('primary'),
    secondary: {
      ink: theme['color-primary'],
      box: {
        backgroundColor: theme['color-basic-0'],
        borderColor: theme['color-basic-15'],
        borderWidth: 1,
        borderRadius: 8,
      },
      pressed: { backgroundColor: theme['color-basic-5'] },
    },
    tertiary: flat(),
    positive: filled('positive'),
    critical: filled('critical'),
    warning: filled('warning'),
    rn_dls_primary: filled('primary', 12),
    rn_dls_tertiary: flat(12),
    rn_dls_critical: filled('critical', 12),
  };
});

type FilledRole = 'primary' | 'positive' | 'critical' | 'warning';

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  spread: { justifyContent: 'space-between' },
  label: { flexShrink: 1 },
  text: { textAlign: 'center' },
  disabled: { opacity: 0.5 },
});
