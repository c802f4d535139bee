import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Stack } from '@storefront/design/layout/Stack';
import { Text } from '@storefront/design/text/Text';
import type { Color } from '@storefront/design/theme/colorOf';
import { type ComponentProps, memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type TextProps = ComponentProps<typeof Text>;

type Props = {
  icon?: IconName | (string & {});
  iconColor?: Color;
  iconProps?: Partial<ComponentProps<typeof SvgIcon>>;
  iconContainerStyle?: StyleProp<ViewStyle>;
  title?: string;
  titleProps?: TextProps;
  text?: string;
  textProps?: TextProps;
  containerStyle?: StyleProp<ViewStyle>;
  containerStackSpacing?: number;
  titleStackSpacing?: number;
  testID?: string;
};

/** One figure of a store, such as its response time. */
export const PerfMetricsWidget = memo(function PerfMetricsWidget({
  icon,
  iconColor = 'color-primary',
  iconProps,
  iconContainerStyle,
  title,
  titleProps,
  text,
  textProps,
  containerStyle,
  containerStackSpacing = 6,
  titleStackSpacing = 4,
  testID,
}: Props) {
  if (!icon && !text) return null;
  return (
    <Stack
      direction="row"
      alignItems="center"
      justifyContent="center"
      spacing={containerStackSpacing}
      style={containerStyle}
      testID={testID}
    >
      {icon && (
        <View style={iconContainerStyle}>
          <SvgIcon width={12} height={12} {...iconProps} icon={icon} color={iconColor} />
        </View>
      )}
      <Stack alignItems="flex-start" justifyContent="center" flexShrink={1} spacing={titleStackSpacing}>
        {title && (
          <Text category="b3" weight="medium" color="high" {...titleProps}>
            {title}
          </Text>
        )}
        {text && (
          <Text category="b3" weight="medium" color="low" {...textProps}>
            {text}
          </Text>
        )}
      </Stack>
    </Stack>
  );
});
