import { COLORS } from '@fervola/design/theme/colors';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getSourceScreenValue } from '@fervola/shell/analytics/getSourceScreenValue';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { BottomSheetUtils } from '@fervola/shell/bottomSheet';
import { isIOS } from '@fervola/shell/platformFlags';
import { memo, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EasyFilters } from './EasyFilters';
import { FilterBox, FilterBoxHeader } from './FilterBox';
import {
  type ApplyFilters,
  chooseOnly,
  type FilterSelectionMap,
  type FilterSortData,
  splitSort,
  toggleFilter,
} from './filterSelection';

type Props = FilterSortData & {
  sourceScreen?: string;
  applyFilters: ApplyFilters;
  isDown?: boolean;
  customStyle?: StyleProp<ViewStyle>;
  showStickyFilter?: boolean;
};

/** Sorts and filters the list below. The list's next answer says what was applied. */
export const SortAndFilter = memo(function SortAndFilter(props: Props) {
  const { sourceScreen, selectedFilters, appliedFilterCount, isDown, customStyle, showStickyFilter } = props;
  // The second of two quick presses builds on the first, whose answer is still to come.
  const latest = useRef<FilterSelectionMap>({});
  useEffect(() => {
    latest.current = (selectedFilters ?? {}) as FilterSelectionMap;
  }, [selectedFilters]);

  function apply(map: FilterSelectionMap) {
    latest.current = map;
    props.applyFilters(...splitSort(map));
  }

  function openSheet() {
    logClickEvent(EVENTS.FILTER_CLICK, { screen: getSourceScreenValue(sourceScreen) });
    BottomSheetUtils.openModal(
      <FilterBox
        sourceScreen={sourceScreen}
        initialSelectedFilterMap={latest.current}
        filterParents={props.filterParents}
        sort={props.sort}
        easyFilters={props.easyFilters}
        isFilterApplied={!!appliedFilterCount}
        handleApplyFilters={map => {
          BottomSheetUtils.closeModal();
          apply(map);
        }}
      />,
      {
        screenName: sourceScreen || undefined,
        isCrossVisible: true,
        TitleComponent: <FilterBoxHeader />,
        customStyles: { childContainer: styles.sheet, childHeaderContainer: styles.sheetHeader },
      },
    );
  }

  return (
    <View style={[styles.bar, isDown && styles.shadow, customStyle]}>
      <EasyFilters
        filterItems={props.easyFilters}
        sort={props.sort}
        selectedFilters={selectedFilters as FilterSelectionMap | null}
        selectedSortItem={props.selectedSortItem}
        appliedFilterCount={appliedFilterCount}
        sourceScreen={getSourceScreenValue(sourceScreen)}
        customContainerStyle={showStickyFilter === false ? styles.inList : styles.sticky}
        handleFilterIconPress={openSheet}
        handleFilterItemPress={option => {
          if (option.id && option.parentId) apply(toggleFilter(latest.current, option));
        }}
        handleSortItemPress={option => {
          if (option.id && option.parentId) apply(chooseOnly(latest.current, option));
        }}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { backgroundColor: COLORS.light.background_Primary },
  shadow: {
    elevation: 7,
    shadowOpacity: isIOS ? 0.1 : 0.4,
    shadowOffset: { width: 0, height: 4 },
    shadowRadius: 4,
  },
  inList: { paddingTop: 28 },
  sticky: { paddingVertical: 10 },
  sheet: { padding: 0, paddingBottom: 10 },
  sheetHeader: { paddingRight: 24 },
});
