import { foldingHeight } from '@platform/foldingHeight';
import { hapticTap } from '@platform/hapticTap';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { OUT_OF_REACH } from '@platform/outOfReach';
import { platformOS } from '@platform/platformOS';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Surface } from '@storefront/design/layout/Surface';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { useLayout } from '@storefront/design/layout/useLayout';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  Easing,
  LayoutAnimation,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { CdnImage } from '../media/CdnImage';

export const TEST_IDS = { accordion_title: 'accordion_title', accordion_content: 'accordion_content' };

type LogoProps = {
  accordionLogo?: string;
  /** Draws the logo without a frame. */
  isAccordionLogoTransparent?: boolean;
  /** The size of a framed logo. */
  accordionLogoDimension?: { width: number; height: number };
};

type Props = LogoProps & {
  accordionTitle?: string;
  isDefaultStateOpen?: boolean;
  /** The state set by the owner; without it, only taps open and close the section. */
  triggerOpen?: boolean;
  /**
   * Called with the new state when the shopper taps the title; `triggerOpen` must follow in the same turn.
   */
  onPress?: (isOpen: boolean) => void;
  duration?: number;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const SHIFT_MS = 80;
/**
 * The width halfway through opening, as a share of the full one. On a wide web page the phone's share would
 * look like a jump.
 */
const SQUEEZE = platformOS === 'web' ? 0.991 : 0.98;

/** A section that opens below its title. */
export function Accordion({
  accordionTitle,
  isDefaultStateOpen = false,
  triggerOpen,
  onPress,
  duration = 150,
  containerStyle,
  children,
  ...logo
}: Props) {
  const [isOpen, setIsOpen] = useState(isDefaultStateOpen);
  const [content, measure] = useLayout();
  const progress = useAnimatedValue(isOpen ? 1 : 0);
  const shift = useAnimatedValue(isOpen ? 1 : 0);

  const toggle = () => {
    animateNextLayout(duration);
    setIsOpen(!isOpen);
  };
  const press = () => {
    onPress?.(!isOpen);
    hapticTap();
    toggle();
  };

  const follow = useEffectEvent(toggle);
  useEffect(() => {
    if (triggerOpen !== undefined && triggerOpen !== isOpen) follow();
  }, [triggerOpen, isOpen]);

  useEffect(() => {
    const move = (value: Animated.Value, time: number) =>
      Animated.timing(value, {
        toValue: isOpen ? 1 : 0,
        duration: time,
        easing: Easing.ease,
        useNativeDriver: NATIVE_DRIVER,
      });
    const motion = Animated.parallel([move(progress, duration), move(shift, SHIFT_MS)]);
    motion.start();
    return () => motion.stop();
  }, [progress, shift, isOpen, duration]);

  const scaleX = progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, isOpen ? SQUEEZE : 1, 1] });
  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '-180deg'] });
  const contentShift = shift.interpolate({ inputRange: [0, 1], outputRange: [-3, 0] });
  const rise = progress.interpolate({ inputRange: [0, 1], outputRange: [20, 0] });

  return (
    <Surface
      elevation={isOpen ? 4 : 1}
      style={[styles.container, { transform: [{ scaleX }] }, containerStyle]}
    >
      <Pressable
        role="button"
        aria-expanded={isOpen}
        testID={TEST_IDS.accordion_title}
        hitSlop={SpacingValue['space-medium']}
        onPress={press}
        style={styles.header}
      >
        <View style={styles.title}>
          <Logo {...logo} />
          {accordionTitle && (
            <Text category="b1" weight="medium" style={styles.shrink}>
              {accordionTitle}
            </Text>
          )}
        </View>
        <Animated.View style={{ transform: [{ rotate }] }}>
          <SvgIcon icon="ChevronDown" color="color-basic-60" />
        </Animated.View>
      </Pressable>
      <Animated.View
        style={[
          styles.content,
          foldingHeight(isOpen, content.height, duration),
          { transform: [{ translateY: contentShift }] },
        ]}
        {...(!isOpen && OUT_OF_REACH)}
      >
        <Animated.View
          testID={TEST_IDS.accordion_content}
          onLayout={measure}
          style={[styles.inner, { opacity: progress, transform: [{ translateY: rise }] }]}
        >
          {children}
        </Animated.View>
      </Animated.View>
    </Surface>
  );
}

function animateNextLayout(duration: number) {
  const { Types, Properties } = LayoutAnimation;
  const appear = { type: Types.easeInEaseOut, property: Properties.scaleY };
  LayoutAnimation.configureNext({
    duration,
    create: appear,
    delete: appear,
    update: {
      type: Types.linear,
      property: Properties.opacity,
      duration: platformOS === 'ios' ? duration - 100 : duration,
    },
  });
}

function Logo({
  accordionLogo,
  isAccordionLogoTransparent = true,
  accordionLogoDimension = { width: 26, height: 26 },
}: LogoProps) {
  const { value } = useTheme();
  if (!accordionLogo) return null;

  const size = isAccordionLogoTransparent ? { width: 42, height: 42 } : accordionLogoDimension;
  const picture = <CdnImage id={accordionLogo} {...size} format="png" resizeMode="contain" />;
  if (isAccordionLogoTransparent) return picture;
  return <View style={[styles.frame, { borderColor: value['color-basic-5'] }]}>{picture}</View>;
}

const styles = StyleSheet.create({
  container: { borderRadius: 16, overflow: 'hidden', zIndex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SpacingValue['space-medium'],
    padding: SpacingValue['space-medium'],
    zIndex: 3,
  },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: SpacingValue['space-medium'] },
  shrink: { flexShrink: 1 },
  frame: { borderWidth: 1, borderRadius: 8, padding: SpacingValue['space-x-small'] },
  content: { zIndex: 2 },
  inner: { paddingHorizontal: SpacingValue['space-medium'], paddingBottom: SpacingValue['space-medium'] },
});
