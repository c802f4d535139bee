import { spacePress } from '@platform/spacePress';
import { TouchableOpacity, View } from 'react-native';
import { SvgIcon } from '../icons/SvgIcon';
import { CheckedIcon, UncheckedIcon } from '../icons/selectionMarks';
import { commonStyles } from '../theme/commonStyles';
import { isMarked, isOption, type Option, type SelectionMap } from './Option';
import { hasIconWord, type LeftComponent, OptionLabel } from './OptionLabel';
import { optionStyles } from './optionStyles';

type Props<T extends Option> = {
  items?: readonly (T | null | undefined)[] | null;
  onItemPress?: (item: T, index: number) => void;
  selectedFilterMap?: SelectionMap | null;
  leftComponent?: LeftComponent;
};

/** Options of which any number can be chosen; the caller keeps the choice. */
export function CheckboxGroup<T extends Option>({
  items,
  onItemPress,
  selectedFilterMap,
  leftComponent,
}: Props<T>) {
  return (
    <View style={optionStyles.group}>
      {items?.map(
        (item, index) =>
          isOption(item) && (
            <Checkbox
              key={`${item.parentId}/${item.id}`}
              title={item.label ?? ''}
              item={item}
              isSelected={isMarked(item, selectedFilterMap)}
              leftComponent={leftComponent}
              onItemPress={() => onItemPress?.(item, index)}
            />
          ),
      )}
    </View>
  );
}

type CheckboxProps = {
  title: string;
  item?: Option;
  isSelected?: boolean;
  onItemPress?: () => void;
  leftComponent?: LeftComponent;
};

export function Checkbox({ title, item, isSelected = false, onItemPress, leftComponent }: CheckboxProps) {
  const press = () => onItemPress?.();
  return (
    <TouchableOpacity
      testID={hasIconWord(title) ? 'checkboxIconLabel' : 'checkbox-item'}
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      // The checkbox itself shows the press.
      activeOpacity={1}
      hitSlop={optionStyles.touchArea}
      onPress={press}
      style={optionStyles.row}
      {...spacePress(press)}
    >
      <SvgIcon
        Icon={isSelected ? CheckedIcon : UncheckedIcon}
        style={[optionStyles.mark, commonStyles.ml4]}
      />
      <OptionLabel label={title} item={item} isSelected={isSelected} leftComponent={leftComponent} />
    </TouchableOpacity>
  );
}
