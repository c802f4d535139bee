import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Text } from '../text/Text';
import { chipStyles } from './chipStyles';

type Props = {
  label?: string;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  isSelected?: boolean;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  textColor?: ComponentProps<typeof Text>['color'];
};

export function ButtonChip({
  label,
  leftIcon,
  rightIcon,
  isSelected = false,
  onPress,
  containerStyle,
  textColor = 'text_High_Emphasis',
}: Props) {
  return (
    <TouchableOpacity
      testID="buttonChip"
      accessibilityRole="button"
      onPress={onPress}
      style={[chipStyles.chip, isSelected && chipStyles.selected, styles.chip, containerStyle]}
    >
      {leftIcon ? <View style={styles.leftIcon}>{leftIcon}</View> : null}
      <Text
        variant={isSelected ? 'body_B1_Med' : 'body_B2_Med'}
        color={textColor}
        numberOfLines={1}
        style={chipStyles.label}
      >
        {label}
      </Text>
      {rightIcon ? <View style={styles.rightIcon}>{rightIcon}</View> : null}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  chip: { marginHorizontal: 4 },
  leftIcon: { marginRight: 8 },
  rightIcon: { marginLeft: 8 },
});
