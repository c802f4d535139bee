import { spacePress } from '@platform/spacePress';
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { SvgIcon } from '../icons/SvgIcon';
import { RadioSelectedIcon, RadioUnselectedIcon } from '../icons/selectionMarks';
import type { TextVariant } from '../text/variants';
import { isMarked, isOption, type Option, type SelectionMap } from './Option';
import { hasIconWord, type LeftComponent, OptionLabel } from './OptionLabel';
import { optionStyles } from './optionStyles';

export type RadioOption = Option & {
  /** Selected whatever the selection map says. */
  isSelected?: boolean | null;
  rightComponent?: ReactNode;
};

type Look = {
  iconVariant?: { selected?: TextVariant; unSelected?: TextVariant };
  /** Puts the mark before the label instead of after it. */
  isIconRight?: boolean;
  customStyle?: {
    radioGroup?: StyleProp<ViewStyle>;
    radio?: StyleProp<ViewStyle>;
    /** The style of a mark that follows the label. */
    radioSvgIconLeft?: StyleProp<ViewStyle>;
  };
  radioTextLines?: number;
  leftComponent?: LeftComponent;
  /** A leading mark without its left margin. */
  leftAlignRadio?: boolean;
};

type Props<T extends RadioOption> = Look & {
  items?: readonly (T | null | undefined)[] | null;
  onItemPress?: (item: T, index: number) => void;
  selectedFilterMap?: SelectionMap | null;
  /** The group without its outer margin. */
  leftAlignRadioGroup?: boolean;
};

/** Options of which one is to be chosen; the caller keeps the choice. */
export const RadioGroup = memo(RadioOptions) as typeof RadioOptions;

function RadioOptions<T extends RadioOption>({
  items,
  onItemPress,
  selectedFilterMap,
  leftAlignRadioGroup = false,
  ...look
}: Props<T>) {
  return (
    <View
      role="radiogroup"
      style={[!leftAlignRadioGroup && optionStyles.group, look.customStyle?.radioGroup]}
    >
      {items?.map(
        (item, index) =>
          isOption(item) && (
            <RadioRow
              key={`${item.parentId}/${item.id}`}
              item={item}
              isSelected={item.isSelected || isMarked(item, selectedFilterMap)}
              onPress={() => onItemPress?.(item, index)}
              {...look}
            />
          ),
      )}
    </View>
  );
}

type RowProps = Look & { item: RadioOption; isSelected: boolean; onPress: () => void };

function RadioRow({
  item,
  isSelected,
  onPress,
  iconVariant,
  isIconRight = true,
  customStyle,
  radioTextLines,
  leftComponent,
  leftAlignRadio = false,
}: RowProps) {
  const isAroundIcon = hasIconWord(item.label);
  const mark = (style: StyleProp<ViewStyle>) => (
    <SvgIcon Icon={isSelected ? RadioSelectedIcon : RadioUnselectedIcon} style={[optionStyles.mark, style]} />
  );

  return (
    <TouchableOpacity
      testID={isAroundIcon ? 'radioIconLabel' : 'radioItem'}
      accessibilityRole="radio"
      aria-checked={isSelected}
      hitSlop={optionStyles.touchArea}
      onPress={onPress}
      style={[optionStyles.row, customStyle?.radio]}
      {...spacePress(onPress)}
    >
      {isIconRight && mark(!(leftAlignRadio && !isAroundIcon) && styles.inset)}
      {!isAroundIcon && item.rightComponent}
      <OptionLabel
        label={item.label ?? ''}
        item={item}
        isSelected={isSelected}
        variant={isSelected ? iconVariant?.selected : iconVariant?.unSelected}
        leftComponent={leftComponent}
        numberOfLines={radioTextLines}
      />
      {!isIconRight && mark([styles.inset, styles.trailing, !isAroundIcon && customStyle?.radioSvgIconLeft])}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  inset: { marginLeft: 4 },
  trailing: { paddingLeft: 8 },
});
