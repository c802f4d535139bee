import { Text } from '@fervola/design/text/Text';
import type { TextVariant } from '@fervola/design/text/variants';
import { COLORS } from '@fervola/design/theme/colors';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { FONT_CONSTANTS } from '@fervola/shell/constants';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { DIRECTION, useAddButtonAnimation } from './useAddButtonAnimation';

type Props = {
  /** 0 shows the label that invites to add the first one. */
  value: number;
  /** At a limit the sign is only dimmed: the caller decides what a press does. */
  min?: number | null;
  max?: number | null;
  size?: 'normal' | 'small';
  ctaText?: string | null;
  ctaTextColour?: string;
  /** Keeps the signs in their colour at the limits. */
  overrideDefaultCtaTextColour?: boolean;
  isUnavailable?: boolean;
  helperText?: string;
  onClickIncrement?: () => void;
  onClickDecrement?: () => void;
};

export const getButtonWidth = (size?: string) => (size === 'normal' ? 86 : 76);
export const getButtonHeight = (size?: string) => (size === 'normal' ? 36 : 32);

/** How far a sign slides. */
const SLIDE = 64;

/** A stepper: how many of something the diner takes. */
export function AddButton({
  value,
  min,
  max,
  size,
  ctaText,
  ctaTextColour = 'primary',
  overrideDefaultCtaTextColour = false,
  isUnavailable,
  helperText,
  onClickIncrement,
  onClickDecrement,
}: Props) {
  const addText = useUpdatedLocalization('PAYMENT.YELVOPLAN').ADD;
  const { leftButtonAnimation, rightButtonAnimation, centerAnimation, ...shown } =
    useAddButtonAnimation(value);
  const width = getButtonWidth(size);
  const height = getButtonHeight(size);
  const variant = size === 'small' ? 'button_Text_BT4' : 'button_Text_AC_BT1';

  const signColour = (limit?: number | null) =>
    !overrideDefaultCtaTextColour && value === limit ? 'text_Low_Emphasis' : ctaTextColour;
  const flip = {
    [DIRECTION.INCREMENT]: -height,
    [DIRECTION.DECREMENT]: height,
    [DIRECTION.STABLE]: 0,
  }[shown.counterDirection];
  const translateY = centerAnimation.interpolate({ inputRange: [0, 1, 2], outputRange: [0, flip, 0] });

  return (
    <View testID="add-button-main-container" style={styles.outer}>
      <View testID="add-button-content-container" style={[styles.box, { width, height }]}>
        <View testID="add-button-center-container" style={styles.center}>
          {value > 0 ? (
            <View testID="add-button-center-content">
              <Animated.View testID="add-button-center-animated-view" style={{ transform: [{ translateY }] }}>
                <Text
                  testID="add-button-center-text"
                  variant={variant}
                  color={ctaTextColour}
                  style={styles.label}
                >
                  {value}
                </Text>
              </Animated.View>
            </View>
          ) : (
            <Pressable
              testID="add-button-center-button-container"
              accessibilityRole="button"
              onPress={onClickIncrement}
              style={({ pressed }) => [styles.add, { width, height }, pressed && styles.pressed]}
            >
              <Text
                testID="add-button-center-add-text"
                variant={variant}
                color={isUnavailable ? 'text_Button_Disabled' : ctaTextColour}
                numberOfLines={1}
                style={styles.label}
              >
                {ctaText || addText}
              </Text>
            </Pressable>
          )}
        </View>
        {shown.showLeftRightButtons && (
          <>
            <SideButton
              side="left"
              sign="−"
              label="One less"
              animation={leftButtonAnimation}
              variant={variant}
              color={signColour(min)}
              onPress={onClickDecrement}
            />
            <SideButton
              side="right"
              sign="+"
              label="One more"
              animation={rightButtonAnimation}
              variant={variant}
              color={signColour(max)}
              onPress={onClickIncrement}
            />
          </>
        )}
      </View>
      {!!helperText && (
        <View testID="add-button-helper-text-container" style={styles.hint}>
          <Text
            testID="add-button-helper-text"
            variant={size === 'small' ? 'captionText' : 'body_B3_Reg'}
            color="text_Low_Emphasis"
          >
            {helperText}
          </Text>
        </View>
      )}
    </View>
  );
}

type SideProps = {
  side: 'left' | 'right';
  sign: string;
  label: string;
  animation: Animated.Value;
  variant: TextVariant;
  color: string;
  onPress?: () => void;
};

function SideButton({ side, sign, label, animation, variant, color, onPress }: SideProps) {
  const away = side === 'left' ? -SLIDE : SLIDE;
  const translateX = animation.interpolate({ inputRange: [0, 1, 2], outputRange: [away, 0, away] });
  return (
    <Pressable
      testID={`add-button-${side}-container`}
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={SIGN_AREA}
      onPress={onPress}
      style={({ pressed }) => [styles.side, pressed && styles.pressed]}
    >
      <Animated.View testID={`add-button-${side}-content`} style={{ transform: [{ translateX }] }}>
        <Text testID={`add-button-${side}-icon`} variant={variant} color={color} style={styles.label}>
          {sign}
        </Text>
      </Animated.View>
    </Pressable>
  );
}

const { background_Add_Button, border_Secondary, background_Overlay_Light } = COLORS.light;
const SIGN_AREA = { top: 8, bottom: 8 };

const styles = StyleSheet.create({
  outer: { alignItems: 'center', justifyContent: 'center' },
  box: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: border_Secondary,
    backgroundColor: background_Add_Button,
    boxShadow: '0px -1px 6px rgba(2, 6, 12, 0.12)',
  },
  center: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  add: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  side: { width: '36%', alignItems: 'center', justifyContent: 'center' },
  pressed: { backgroundColor: background_Overlay_Light },
  label: {
    fontFamily: FONT_CONSTANTS.BASIS_GROTESQUE_PRO_BOLD,
    fontWeight: '700',
    fontSize: 16,
    lineHeight: 24,
  },
  hint: { marginTop: 4 },
});
