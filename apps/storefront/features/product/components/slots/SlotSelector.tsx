import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type Props = {
  title: string;
  subTitle?: string;
  isSelected: boolean;
  onPress: () => void;
  extraStyles?: StyleProp<ViewStyle>;
};

/** A button for a day, or for a time of day. */
export const SlotSelector = memo(function SlotSelector({
  title,
  subTitle,
  isSelected,
  onPress,
  extraStyles,
}: Props) {
  const { value } = useTheme();
  const [ground, edge] = isSelected
    ? [value['color-primary-light'], value['color-primary']]
    : [value['color-background-secondary'], value['color-background-secondary']];
  const color = isSelected ? 'color-primary' : undefined;
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={subTitle ? `${title}, ${subTitle}` : title}
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.chip, { backgroundColor: ground, borderColor: edge }, extraStyles]}
    >
      <Text category={subTitle ? 'b2' : 'b3'} weight="medium" color={color ?? 'high'} numberOfLines={1}>
        {title}
      </Text>
      {subTitle && (
        <Text category="b4" color={color ?? 'medium'} numberOfLines={1}>
          {subTitle}
        </Text>
      )}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  chip: {
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    padding: 4,
    borderWidth: 1,
    borderRadius: 8,
  },
});
