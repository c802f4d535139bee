import { Stack } from '@storefront/design/layout/Stack';
import { Text } from '@storefront/design/text/Text';
import { type ComponentProps, memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

type Color = ComponentProps<typeof Text>['color'];
type Category = ComponentProps<typeof Text>['category'];

type Props = {
  label?: string;
  title?: string;
  subtitle?: string;
  labelColor?: Color;
  titleColor?: Color;
  subtitleColor?: Color;
  labelTextCategory?: Category;
  titleTextCategory?: Category;
  subtitleTextCategory?: Category;
  stackSpacing?: number;
  titleStyle?: StyleProp<TextStyle>;
};

/** A widget's heading; missing parts take no space. */
export const WidgetLabelAndTitles = memo(function WidgetLabelAndTitles({
  label,
  title,
  subtitle,
  labelColor = 'color-basic-0',
  titleColor = 'color-basic-0',
  subtitleColor = 'color-basic-0',
  labelTextCategory = 'b3',
  titleTextCategory = 'b1',
  subtitleTextCategory = 'b2',
  stackSpacing = 4,
  titleStyle,
}: Props) {
  return (
    <Stack spacing={stackSpacing}>
      {label ? (
        <Text category={labelTextCategory} color={labelColor} numberOfLines={1} style={styles.label}>
          {label}
        </Text>
      ) : null}
      {title ? (
        <Text
          category={titleTextCategory}
          weight="bold"
          color={titleColor}
          numberOfLines={2}
          style={titleStyle}
        >
          {title}
        </Text>
      ) : null}
      {subtitle ? (
        <Text category={subtitleTextCategory} weight="bold" color={subtitleColor} numberOfLines={3}>
          {subtitle}
        </Text>
      ) : null}
    </Stack>
  );
});

const styles = StyleSheet.create({ label: { textTransform: 'uppercase', letterSpacing: 4 } });
