import type { ReactElement, ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '../text/Text';
import { useTheme } from '../theme/ThemeProvider';
import { type ButtonVariant, buttonColors } from './buttonColors';
import { buttonStyle } from './buttonStyle';
import { useThrottledPress } from './useThrottledPress';

type Props = Omit<TouchableOpacityProps, 'style' | 'children' | 'disabled' | 'onPress'> & {
  /** "primary" for null, which a server may send. */
  variant?: ButtonVariant | null;
  isDisabled?: boolean;
  onPress?: () => void;
  /** In milliseconds; further presses within this time are ignored. */
  throttleDuration?: number;
  outlinedIcon?: ReactElement;
  /** The label. */
  children?: ReactNode;
  subLabel?: ReactNode;
  style?: StyleProp<ViewStyle>;
  type?: string;
};

export function FullWidthButton({
  variant,
  isDisabled,
  onPress,
  throttleDuration,
  outlinedIcon,
  children,
  subLabel,
  style,
  ...rest
}: Props) {
  const { colors } = useTheme();
  const press = useThrottledPress(onPress, throttleDuration);
  const { label } = buttonColors(variant || 'primary', isDisabled);

  return (
    <TouchableOpacity
      activeOpacity={0.7}
      accessibilityRole="button"
      {...rest}
      disabled={isDisabled}
      onPress={() => press()}
      style={[
        buttonStyle(colors, variant || 'primary', isDisabled),
        styles.row,
        // Only without a height in `style`, as a minimum height would override a smaller one.
        StyleSheet.flatten(style)?.height === undefined && styles.height,
        style,
      ]}
    >
      {outlinedIcon}
      <View style={styles.labels}>
        <Text
          variant="button_Text_BT2"
          color={label}
          textAlign="center"
          numberOfLines={1}
          allowFontScaling={false}
          testID="button-label"
        >
          {children}
        </Text>
        {subLabel ? (
          <Text
            color={label}
            textAlign="center"
            numberOfLines={1}
            allowFontScaling={false}
            testID="button-sub-label"
          >
            {subLabel}
          </Text>
        ) : null}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  height: { minHeight: 56 },
  labels: { flexShrink: 1 },
});
