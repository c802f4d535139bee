import { OUT_OF_REACH } from '@platform/outOfReach';
import { platformOS } from '@platform/platformOS';
import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { type ComponentProps, memo, type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useIsDesktop } from '../hooks/useIsDesktop';
import { WidgetShaker } from './WidgetShaker';

type Props = {
  showNudge: boolean;
  message?: string;
  svgIcon?: IconName;
  iconStyle?: StyleProp<ViewStyle>;
  textProps?: ComponentProps<typeof Text>;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  overlayStyle?: StyleProp<ViewStyle>;
  /** The content that can't be used during the downtime. */
  children?: ReactNode;
};

const REASON = 'Due to low success rates, all payment options are temporarily disabled.';
const ADVICE = 'Please retry after some time.';

/** Says that payments don't work at the moment, and shakes when the shopper tries one. */
export const PaymentDowntimeNudge = memo(function PaymentDowntimeNudge({
  showNudge,
  message,
  svgIcon = 'Info',
  iconStyle,
  textProps,
  textStyle,
  style,
  overlayStyle,
  children,
}: Props) {
  const { value } = useTheme();
  const isLarge = useIsDesktop();
  const [isShaking, setIsShaking] = useState(false);
  if (!showNudge) return children;

  const iconSize = isLarge ? 24 : 20;
  return (
    <>
      <WidgetShaker shake={isShaking} setShake={setIsShaking}>
        <View
          style={[
            styles.notice,
            isLarge && styles.large,
            { backgroundColor: value['color-basic-75'] },
            style,
          ]}
        >
          <SvgIcon
            icon={svgIcon}
            width={iconSize}
            height={iconSize}
            color="color-critical-300"
            style={iconStyle}
          />
          <Text
            category={isLarge ? 'b2' : 'b3'}
            weight={isLarge ? 'medium' : 'regular'}
            color="color-basic-0"
            {...textProps}
            style={[styles.text, textStyle]}
          >
            {message || `${REASON}${isLarge && platformOS === 'web' ? '\n' : ' '}${ADVICE}`}
          </Text>
        </View>
      </WidgetShaker>
      {children && (
        <View style={[{ opacity: platformOS === 'android' ? 0.95 : 0.7 }, overlayStyle]}>
          <View pointerEvents="none" {...OUT_OF_REACH}>
            {children}
          </View>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={message || REASON}
            onPress={() => setIsShaking(true)}
            style={StyleSheet.absoluteFill}
          />
        </View>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  notice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  large: { paddingVertical: 12 },
  text: { flex: 1 },
});
