import { DebouncedTouchable } from '@fervola/components/DebouncedTouchable';
import { Icon, IconType } from '@fervola/design/Icon';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { logNRCustomFervolaEvent } from '@fervola/shell/analytics/logging';
import { DEFAULT_WIDTH } from '@fervola/shell/constants';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { Picture } from '@platform/Picture';
import { useOnMount } from '@platform/useOnMount';
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { SavingsChip } from './components/SavingsChip';

type Props = {
  isCouponApplied: boolean;
  couponTitle?: string | null;
  couponSubtitle?: string | null;
  couponSubtitleColour?: string | null;
  couponSubtitleLogo?: string | null;
  isApplyCouponAnimated?: boolean | null;
  applyCouponPressed: () => void;
  removeCouponPressed: () => void;
};

/** The cart's coupon, or the way to choose one. */
export function CouponCard({
  isCouponApplied,
  couponTitle,
  couponSubtitle,
  couponSubtitleColour,
  couponSubtitleLogo,
  isApplyCouponAnimated,
  applyCouponPressed,
  removeCouponPressed,
}: Props) {
  const cart = useUpdatedLocalization('PAYMENT.CART');
  const { REMOVE } = useUpdatedLocalization('PAYMENT.YELVOPLAN');
  const translateX = useShake(!!isApplyCouponAnimated);

  useOnMount(() => {
    if (!isCouponApplied) logNRCustomFervolaEvent('apply-coupon-view');
  });

  return (
    <View>
      <Text testID="DISCOUNT_CARD_HEADER" variant="header_H5" accessibilityRole="header">
        {cart.COUPON_SECTION_HEADER}
      </Text>
      {isCouponApplied ? (
        <View style={styles.card}>
          <View style={styles.texts}>
            <Text testID="APPLIED_COUPON_CODE" variant="body_B1_Bold">
              {couponTitle}
            </Text>
            {!!couponSubtitle && <SavingsChip discountText={couponSubtitle} />}
          </View>
          <Pressable
            testID="removeCoupon"
            accessibilityRole="button"
            hitSlop={12}
            onPress={removeCouponPressed}
          >
            <Text variant="body_B2_Bold" color="primary">
              {REMOVE}
            </Text>
          </Pressable>
        </View>
      ) : (
        <Animated.View style={{ transform: [{ translateX }] }}>
          <DebouncedTouchable
            testID="APPLY_COUPON_BUTTON"
            accessibilityRole="button"
            onPress={applyCouponPressed}
            style={styles.card}
          >
            <View style={styles.texts}>
              <Text testID="APPLY_COUPON" variant="body_B1_Bold">
                {couponTitle || cart.DISCOUNT_APPLY_COUPON}
              </Text>
              <View style={styles.line}>
                {!!couponSubtitleLogo && (
                  <Picture
                    source={{ uri: formatCloudinaryUrl(couponSubtitleLogo, 28) }}
                    style={styles.logo}
                  />
                )}
                <Text
                  testID="APPLY_COUPON_SUBTEXT"
                  color={couponSubtitleColour || 'positive'}
                  style={styles.subtext}
                >
                  {couponSubtitle || cart.APPLY_COUPON}
                </Text>
              </View>
            </View>
            <Icon type={IconType.chevronRight} size={16} />
          </DebouncedTouchable>
        </Animated.View>
      )}
    </View>
  );
}

const WAIT = 2000;
const STEPS = [6, -6, 6, -6, 6, -6, 6, -6, 6, -6, 6, 0];

/** Shakes the card a moment after it has appeared, to draw attention to it. */
function useShake(isWanted: boolean) {
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isWanted) return;
    const shake = Animated.sequence(
      STEPS.map(toValue =>
        Animated.timing(offset, { toValue, duration: 100, useNativeDriver: NATIVE_DRIVER }),
      ),
    );
    const timer = setTimeout(() => shake.start(), WAIT);
    return () => {
      clearTimeout(timer);
      shake.reset();
    };
  }, [isWanted, offset]);
  return offset;
}

const { border_Secondary, background_Primary } = COLORS.light;

const styles = StyleSheet.create({
  card: {
    width: DEFAULT_WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: border_Secondary,
    backgroundColor: background_Primary,
  },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  logo: { width: 28, height: 28 },
  subtext: { fontSize: 14 },
});
