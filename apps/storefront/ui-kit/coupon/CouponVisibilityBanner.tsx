import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { StyleSheet, View } from 'react-native';
import { COUPON_VISIBILITY_COPY, DEFAULT_VALUES } from './copies';

type Props = { isOn: boolean; isHidden: boolean; segmentInfo?: string };

/** Says who can see the coupon. */
export function CouponVisibilityBanner({ isOn, isHidden, segmentInfo }: Props) {
  const { value } = useTheme();
  const isEmphasised = isHidden && isOn;
  const text = isHidden ? COUPON_VISIBILITY_COPY.SHARED_CODE : COUPON_VISIBILITY_COPY.PUBLIC;

  return (
    <View
      style={[styles.banner, { backgroundColor: value[isEmphasised ? 'color-basic-60' : 'color-basic-15'] }]}
    >
      <SvgIcon
        icon={isHidden ? 'EyeHideOutline' : 'Eye'}
        width={12}
        height={12}
        color={isEmphasised ? 'color-basic-0' : 'color-basic-60'}
        style={styles.icon}
      />
      <Text
        category="b3"
        weight="regular"
        color={isEmphasised ? 'color-basic-5' : 'color-basic-60'}
        style={styles.text}
      >
        {segmentInfo ? `${text} ${segmentInfo}` : text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    gap: 6,
    paddingHorizontal: SpacingValue['space-medium'],
    paddingVertical: SpacingValue['space-small'],
    borderBottomLeftRadius: DEFAULT_VALUES.COUPON_ROUND_RADIUS,
    borderBottomRightRadius: DEFAULT_VALUES.COUPON_ROUND_RADIUS,
  },
  icon: { marginTop: SpacingValue['space-xxx-small'] },
  text: { flex: 1 },
});
