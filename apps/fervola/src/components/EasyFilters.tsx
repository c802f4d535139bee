import { ButtonChip } from '@fervola/design/controls/ButtonChip';
import { DEFAULT_CHIP_WIDTH, DropdownChip } from '@fervola/design/controls/DropdownChip';
import { InlineChip } from '@fervola/design/controls/InlineChip';
import { Icon, IconType } from '@fervola/design/Icon';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { scaleSize } from '@fervola/design/theme/scaleSize';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { STRING_LABELS } from '@fervola/shell/stringLabels';
import { memo, useEffect, useState } from 'react';
import { Animated, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FilterIcon } from './FilterIcon';
import {
  type FilterOption,
  type FilterSelectionMap,
  type FilterSortData,
  optionsOf,
  type SortOption,
} from './filterSelection';

type Props = Pick<FilterSortData, 'sort' | 'selectedSortItem' | 'appliedFilterCount'> & {
  filterItems?: FilterSortData['easyFilters'];
  selectedFilters?: FilterSelectionMap | null;
  customContainerStyle?: StyleProp<ViewStyle>;
  sourceScreen: string;
  handleFilterIconPress: () => void;
  handleFilterItemPress: (option: FilterOption) => void;
  handleSortItemPress: (option: SortOption) => void;
};

/** The chips of a sort-and-filter bar. */
export const EasyFilters = memo(function EasyFilters(props: Props) {
  const { filterItems, sort, selectedFilters, selectedSortItem, appliedFilterCount, sourceScreen } = props;
  const [isOpen, setIsOpen] = useState(false);
  const [minWidth] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const toValue = isOpen ? DEFAULT_CHIP_WIDTH : 0;
    Animated.timing(minWidth, { toValue, duration: 50, useNativeDriver: false }).start();
  }, [isOpen, minWidth]);

  return (
    <ScrollView
      testID="easyFilter"
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.row, props.customContainerStyle]}
    >
      <ButtonChip
        label={STRING_LABELS.FILER_LABEL}
        isSelected={!!appliedFilterCount}
        onPress={props.handleFilterIconPress}
        rightIcon={<Icon type={IconType.filter} size={16} />}
        leftIcon={
          appliedFilterCount ? (
            <View style={styles.badge}>
              <Text variant="body_B2_Med" color="text_Button_Primary">
                {appliedFilterCount}
              </Text>
            </View>
          ) : undefined
        }
        containerStyle={styles.filters}
      />
      <DropdownChip
        dropdownList={optionsOf(sort)}
        selectedFilters={selectedFilters}
        selectedSortItem={selectedSortItem}
        isDropdownOpen={isOpen}
        closeOnOverlayClick
        onDropdownPress={() => {
          setIsOpen(true);
          logClickEvent(EVENTS.SORT_CLICK, { screen: sourceScreen });
        }}
        onDropdownClose={() => setIsOpen(false)}
        onDropdownSelect={item => props.handleSortItemPress(item as SortOption)}
        chipStyle={[styles.chip, { minWidth }]}
      />
      {optionsOf(filterItems).map((option, index) => (
        <View key={`inline-${option.id ?? index}`} style={styles.chip}>
          <InlineChip
            testID="filterItemsPress"
            label={option.label ?? ''}
            isSelected={!!option.isSelected}
            leftIcon={option.icon && <FilterIcon item={option} isSelected={!!option.isSelected} width={35} />}
            onPress={() => {
              props.handleFilterItemPress(option as FilterOption);
              logClickEvent(EVENTS.EASY_FILTER_CLICK, {
                screen: sourceScreen,
                position: getPosition(index),
                context: option.label ?? undefined,
              });
            }}
          />
        </View>
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start' },
  filters: { marginLeft: 12, marginRight: scaleSize(5) },
  chip: { marginRight: scaleSize(10) },
  badge: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: COLORS.dark.primary,
  },
});
