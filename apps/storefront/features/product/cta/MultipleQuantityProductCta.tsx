import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { useEffect } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import type { CtaLook } from './SingleActionProductCta';

type Props = CtaLook & {
  quantity?: number;
  incrementActionHandler: () => void;
  decrementActionHandler: () => void;
};

export const QUANTITY_CTA_HITSLOP = { top: 16, bottom: 16, left: 16, right: 16 };

const START = SpacingValue['space-medium'];
const SLIDE_MS = 100;

/** A stepper with the quantity in the cart. */
export function MultipleQuantityProductCta({
  quantity,
  ctaColor = 'primary',
  ctaStyle,
  ctaTextStyle,
  ctaIconColor = 'color-primary',
  incrementActionHandler,
  decrementActionHandler,
  impressionEvent,
}: Props) {
  const { value } = useTheme();
  const presence = useAnimatedValue(0);
  useEffect(() => {
    const slide = Animated.timing(presence, {
      toValue: 1,
      duration: SLIDE_MS,
      useNativeDriver: NATIVE_DRIVER,
    });
    slide.start();
    return () => slide.stop();
  }, [presence]);
  if (!quantity) return null;

  const from = (start: number) => presence.interpolate({ inputRange: [0, 1], outputRange: [start, 0] });
  const step = (icon: 'Minus' | 'Plus', label: string, start: number, press: () => void) => (
    <Animated.View style={{ transform: [{ translateX: from(start) }] }}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        hitSlop={QUANTITY_CTA_HITSLOP}
        onPress={press}
        style={({ pressed }) => [styles.step, pressed && styles.pressed]}
      >
        <SvgIcon icon={icon} width={12} height={12} strokeWidth={2} color={ctaIconColor} />
      </Pressable>
    </Animated.View>
  );
  return (
    <InView onChange={isInView => isInView && impressionEvent?.()}>
      {/* Takes presses between its buttons, which would otherwise open the card's link. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={[
          styles.row,
          ctaColor?.endsWith('primary') && { backgroundColor: value['color-primary'] },
          ctaStyle,
        ]}
      >
        {step('Minus', 'Remove', -START, decrementActionHandler)}
        <Animated.View style={{ transform: [{ translateY: from(-START) }] }}>
          <Text
            category="b3"
            weight="bold"
            color={ctaIconColor}
            accessibilityLiveRegion="polite"
            style={ctaTextStyle}
          >
            {quantity}
          </Text>
        </Animated.View>
        {step('Plus', 'Add', START, incrementActionHandler)}
      </Pressable>
    </InView>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 40,
    borderRadius: 8,
    overflow: 'hidden',
  },
  step: { paddingHorizontal: 12, paddingVertical: 12 },
  pressed: { opacity: 0.5 },
});
