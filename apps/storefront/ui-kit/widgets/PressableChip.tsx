import { useOnMount } from '@platform/useOnMount';
import { TouchableComponent } from '@storefront/design/controls/TouchableComponent';
import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import type { Color } from '@storefront/design/theme/colorOf';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { cutText } from '../format/cutText';

type Props = {
  title: string;
  /** The length to which a longer title is cut. */
  titleLimit?: number;
  icon?: IconName | (string & {});
  iconSize?: number;
  iconColor?: Color;
  extraIconStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  isDisabled?: boolean;
  onMount?: () => void;
  extraStyles?: StyleProp<ViewStyle>;
  extraTextStyles?: StyleProp<TextStyle>;
  extraTextProps?: ComponentProps<typeof Text>;
};

export function PressableChip({
  title,
  titleLimit,
  icon,
  iconSize = 24,
  iconColor = 'color-basic-0',
  extraIconStyle,
  onPress,
  isDisabled = false,
  onMount,
  extraStyles,
  extraTextStyles,
  extraTextProps,
}: Props) {
  const { value } = useTheme();
  useOnMount(() => onMount?.());

  const isCut = titleLimit !== undefined && title.length > titleLimit;
  return (
    <TouchableComponent
      testID="pressable-icon"
      accessibilityLabel={title}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.chip, { borderColor: value['color-basic-15'] }, extraStyles]}
    >
      <View style={styles.content}>
        {icon && (
          <SvgIcon icon={icon} width={iconSize} height={iconSize} color={iconColor} style={extraIconStyle} />
        )}
        <Text
          category="b3"
          weight="medium"
          color="color-basic-60"
          numberOfLines={1}
          style={[styles.title, extraTextStyles]}
          {...extraTextProps}
        >
          {isCut ? `${cutText(title, titleLimit)}...` : title}
        </Text>
      </View>
    </TouchableComponent>
  );
}

const styles = StyleSheet.create({
  chip: {
    minHeight: 36,
    maxWidth: '100%',
    marginTop: 16,
    paddingVertical: 8,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 24,
  },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  // Not a percentage: the chip is as wide as its title, so a share of its width would cut titles that fit.
  title: { flexShrink: 1 },
});
