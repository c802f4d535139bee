import { LinearGradient } from '@platform/LinearGradient';
import { useOnMount } from '@platform/useOnMount';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useSelectScreen } from '@storefront/design/layout/useSelectScreen';
import { FontFamily } from '@storefront/design/text/FontFamily';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { type ComponentProps, memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

type TextProps = ComponentProps<typeof Text>;

type Props = {
  iconSize?: number;
  showPrimaryText?: boolean;
  showSecondaryText?: boolean;
  onPress?: () => void;
  onMount?: () => void;
  iconStyle?: StyleProp<ViewStyle>;
  rootContainerStyle?: StyleProp<ViewStyle>;
  outerGradientStyle?: StyleProp<ViewStyle>;
  /** The two colours of the rim's gradient. */
  gradientStrokeColors?: [string, string];
  /** The three colours of the filling's gradient. */
  gradientFillColors?: [string, string, string];
  primaryTextStyle?: StyleProp<TextStyle>;
  primaryTextProps?: TextProps;
  secondaryTextStyle?: StyleProp<TextStyle>;
  secondaryTextProps?: TextProps;
};

export const COPIES = { PRIMARY_TEXT: 'Star Seller', SECONDARY_TEXT: 'doriv' };

const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };

/** The badge of a seller with high ratings. */
export const StarSellerBadge = memo(function StarSellerBadge({
  iconSize,
  showPrimaryText = false,
  showSecondaryText = false,
  onPress,
  onMount,
  iconStyle,
  rootContainerStyle,
  outerGradientStyle,
  gradientStrokeColors,
  gradientFillColors,
  primaryTextStyle,
  primaryTextProps,
  secondaryTextStyle,
  secondaryTextProps,
}: Props) {
  const { value } = useTheme();
  const ground = value['color-basic-0'];
  const wideInset = useSelectScreen({
    lg: SpacingValue['space-medium'],
    default: SpacingValue['space-small'],
  });
  useOnMount(() => onMount?.());

  const size = iconSize || 12;
  const inset = showPrimaryText ? wideInset : 6;
  const borderRadius = showPrimaryText ? 24 : 12;
  const primaryText = showPrimaryText ? COPIES.PRIMARY_TEXT + (showSecondaryText ? ' on ' : '') : '';

  return (
    <LinearGradient
      colors={gradientStrokeColors ?? [ground, '#E3F1E8']}
      locations={[0.3, 1]}
      start={LEFT}
      end={RIGHT}
      style={[styles.rim, { borderRadius }, outerGradientStyle]}
    >
      <Pressable
        accessibilityRole={onPress ? 'button' : 'image'}
        accessibilityLabel={COPIES.PRIMARY_TEXT}
        disabled={!onPress}
        onPress={onPress}
      >
        <LinearGradient
          colors={gradientFillColors ?? [ground, '#FCFCFC', '#EDF6F0']}
          locations={[0.2, 0.3, 1]}
          start={LEFT}
          end={RIGHT}
          style={[styles.fill, { borderRadius }]}
        >
          <View style={[styles.row, { paddingLeft: inset, paddingRight: inset }, rootContainerStyle]}>
            <SvgIcon
              icon="StarBadge"
              width={size}
              height={size}
              color="color-positive-500"
              style={iconStyle}
            />
            {(showPrimaryText || showSecondaryText) && (
              <Text category="b3" numberOfLines={1}>
                <Text
                  category="b3"
                  color="color-basic-60"
                  style={[{ fontFamily: FontFamily.PROXIMA_NOVA_CONDENSED_SEMIBOLD }, primaryTextStyle]}
                  {...primaryTextProps}
                >
                  {primaryText}
                </Text>
                <Text
                  category="b3"
                  color="color-positive-500"
                  style={[{ fontFamily: FontFamily.PROXIMA_NOVA_BLACK }, secondaryTextStyle]}
                  {...secondaryTextProps}
                >
                  {showSecondaryText && COPIES.SECONDARY_TEXT}
                </Text>
              </Text>
            )}
          </View>
        </LinearGradient>
      </Pressable>
    </LinearGradient>
  );
});

const styles = StyleSheet.create({
  rim: { alignSelf: 'flex-end', padding: 1 },
  fill: { alignSelf: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 6 },
});
