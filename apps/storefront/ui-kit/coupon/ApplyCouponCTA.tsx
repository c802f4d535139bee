import { TouchableComponent } from '@storefront/design/controls/TouchableComponent';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { StyleSheet } from 'react-native';
import type { CouponParts } from './CouponParts';
import { APPLY_COUPON } from './copies';

export function ApplyCouponCTA({ activateCoupon }: CouponParts) {
  const { value } = useTheme();
  if (!activateCoupon) return null;
  const { onActivate, text = APPLY_COUPON, textProps, style } = activateCoupon;
  return (
    <TouchableComponent
      onPress={() => onActivate?.()}
      style={[styles.pill, { borderColor: value['color-primary'] }, style]}
    >
      <Text category="b2" color="color-primary" weight="bold" {...textProps}>
        {text}
      </Text>
    </TouchableComponent>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: SpacingValue['space-x-small'],
    paddingVertical: SpacingValue['space-x-small'],
    paddingHorizontal: SpacingValue['space-medium'],
    borderRadius: 24,
    borderWidth: 1,
  },
});
