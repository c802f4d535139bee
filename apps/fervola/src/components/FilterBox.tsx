import { CheckboxGroup } from '@fervola/design/controls/CheckboxGroup';
import { RadioGroup } from '@fervola/design/controls/RadioGroup';
import { VerticalNavigation } from '@fervola/design/controls/VerticalNavigation';
import { TiltedSearchIcon } from '@fervola/design/icons';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent, logScreenViewed } from '@fervola/shell/analytics/logging';
import { FONT_CONSTANTS, WINDOW_HEIGHT, WINDOW_WIDTH } from '@fervola/shell/constants';
import { FILTER_SELECTION } from '@fervola/shell/enumerations';
import { Button } from '@foundation/buttons/Button';
import { useOnMount } from '@platform/useOnMount';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { FilterIcon } from './FilterIcon';
import {
  chooseOnly,
  type FilterGroup,
  type FilterOption,
  type FilterSelectionMap,
  type FilterSortData,
  isChosen,
  isComplete,
  optionsOf,
  SORT_NAV_ITEM,
  toggleFilter,
} from './filterSelection';
import { TextInput } from './TextInput';

type Props = Pick<FilterSortData, 'filterParents' | 'easyFilters' | 'sort'> & {
  sourceScreen?: string;
  initialSelectedFilterMap?: FilterSelectionMap | null;
  /** Some filter is in force now. */
  isFilterApplied: boolean;
  handleApplyFilters: (map: FilterSelectionMap) => void;
};

type Group = Omit<FilterGroup, 'filters'> & { filters: FilterOption[] };

/** All groups that the diner can choose from: quick ones, the sort, then the server's. */
function groupsOf({ filterParents, easyFilters, sort }: Props): Group[] {
  const quick = optionsOf(easyFilters) as FilterOption[];
  const sorts = optionsOf(sort) as FilterOption[];
  const { MULTIPLE_SELECT, SINGLE_SELECT } = FILTER_SELECTION;
  return [
    ...(quick.length
      ? [{ id: 'quickSelection', label: 'Quick Selection', selectionType: MULTIPLE_SELECT, filters: quick }]
      : []),
    ...(sorts.length ? [{ ...SORT_NAV_ITEM, selectionType: SINGLE_SELECT, filters: sorts }] : []),
    ...(filterParents ?? []).flatMap(group =>
      group ? [{ ...group, filters: optionsOf(group.filters) as FilterOption[] }] : [],
    ),
  ];
}

export const getFilterPlaceholder = (label?: string | null) => `Search for ${label ?? ''}`;

export const getFilterOptionsByQuery = <T extends FilterOption>(options: readonly T[], query: string) =>
  options.filter(({ label }) => label?.toLowerCase().includes(query.toLowerCase()));

/** All filters, for the bottom sheet. The list changes when "Apply" is pressed. */
export function FilterBox(props: Props) {
  const { sourceScreen, initialSelectedFilterMap, isFilterApplied, handleApplyFilters } = props;
  const groups = groupsOf(props);
  const [groupIndex, setGroupIndex] = useState(0);
  const [selection, setSelection] = useState<FilterSelectionMap>(initialSelectedFilterMap ?? {});
  const [query, setQuery] = useState('');
  const [isResetEnabled, setIsResetEnabled] = useState(false);
  // Until the first change, groups that the selection doesn't name show the server's own choice.
  const [isServersChoice, setIsServersChoice] = useState(true);
  const group = groups[groupIndex];

  useOnMount(() => logScreenViewed(sourceScreen));

  function openGroup(index: number) {
    setGroupIndex(index);
    setQuery('');
    const next = groups[index];
    if (!sourceScreen || !next) return;
    logClickEvent(EVENTS.FILTER_CATEGORY_CLICK, {
      screen: sourceScreen,
      position: getPosition(index),
      context: convertJsonToString({ categoryname: next.label, filterId: next.id }),
    });
  }

  function press(option: FilterOption, index: number) {
    setIsResetEnabled(true);
    setIsServersChoice(false);
    if (!group || !isComplete(option)) return;
    const isSingle = group.selectionType === FILTER_SELECTION.SINGLE_SELECT;
    const next = isSingle ? chooseOnly(selection, option, group.filters) : toggleFilter(selection, option);
    setSelection(next);
    const context = {
      filterId: option.id,
      optionname: option.label,
      isSelected: isChosen(next, option),
      selectionType: group.selectionType,
    };
    const position = getPosition(index);
    logClickEvent(EVENTS.FILTER_OPTION_CLICK, {
      screen: sourceScreen,
      position,
      context: convertJsonToString(context),
    });
    if (query) logClickEvent(EVENTS.SEARCH_FILTER_CLICK, { screen: sourceScreen, context: query });
  }

  function reset() {
    setSelection({});
    setIsResetEnabled(false);
    setIsServersChoice(false);
    if (sourceScreen) logClickEvent(EVENTS.RESET_CLICK, { screen: sourceScreen });
  }

  function apply() {
    handleApplyFilters(selection);
    const chosen = Object.entries(selection).map(([key, ids]) => [key, Object.keys(ids ?? {})] as const);
    logClickEvent(EVENTS.SHOW_RESTRO_CLICK, {
      screen: sourceScreen,
      context: convertJsonToString(Object.fromEntries(chosen.filter(([, ids]) => ids.length))),
    });
    setIsResetEnabled(false);
  }

  const shown = group?.canSearch ? getFilterOptionsByQuery(group.filters, query) : (group?.filters ?? []);
  const isMultiple = group?.selectionType === FILTER_SELECTION.MULTIPLE_SELECT;
  const choices = {
    onItemPress: press,
    selectedFilterMap: selection,
    leftComponent: <FilterIcon width={40} />,
  };

  return (
    <View testID="filterBox" style={styles.box}>
      <VerticalNavigation
        items={groups.map(({ id, label, filters }) => ({
          id: id ?? '',
          label: label ?? '',
          anyFilterSelected: filters.some(option => isChosen(selection, option)),
        }))}
        selectedItemID={group?.id ?? ''}
        onChangeSelectedItem={openGroup}
        content={
          <>
            {group?.canSearch && (
              <FilterSearchBox
                value={query}
                placeholder={getFilterPlaceholder(group.label)}
                onChangeText={setQuery}
              />
            )}
            <ScrollView keyboardShouldPersistTaps="handled">
              {isMultiple ? (
                <CheckboxGroup items={optionsOf(shown)} {...choices} />
              ) : (
                <RadioGroup
                  items={optionsOf(shown).map(option => ({
                    ...option,
                    isSelected: isServersChoice && !selection[option.parentId ?? ''] && option.isSelected,
                  }))}
                  {...choices}
                />
              )}
            </ScrollView>
          </>
        }
      />
      <FilterBoxFooter
        isResetEnabled={isResetEnabled}
        resetFilters={reset}
        isFilterApplied={isFilterApplied}
        hasSelectedFilter={Object.keys(selection).length > 0}
        handleApply={apply}
      />
    </View>
  );
}

export function FilterBoxHeader() {
  const { header_text } = useUpdatedLocalization('FILTER.Header');
  return (
    <View testID="filterHeader" style={styles.header}>
      <Text testID="filterHeadText" variant="header_H3_Black" accessibilityRole="header">
        {header_text}
      </Text>
    </View>
  );
}

type FooterProps = {
  isResetEnabled: boolean;
  resetFilters: () => void;
  isFilterApplied: boolean;
  hasSelectedFilter: boolean;
  handleApply: () => void;
};

function FilterBoxFooter(props: FooterProps) {
  const { isResetEnabled, resetFilters, isFilterApplied, hasSelectedFilter, handleApply } = props;
  const texts = useUpdatedLocalization('FILTER.Footer');
  const isUnchanged = !isResetEnabled && hasSelectedFilter;
  const isNothing = isUnchanged && !isFilterApplied;
  const canReset = isResetEnabled || (isFilterApplied && hasSelectedFilter);
  return (
    <View testID="filterBoxFooter" style={styles.footer}>
      <View style={styles.third}>
        {!isNothing && (
          <Pressable
            testID="filterResetToggle"
            accessibilityRole="button"
            disabled={!canReset}
            hitSlop={12}
            onPress={resetFilters}
          >
            <Text
              testID="filterReset"
              variant="button_Text_BT3"
              color={canReset ? 'primary' : 'text_Button_Disabled'}
            >
              {texts.reset_text}
            </Text>
          </Pressable>
        )}
      </View>
      <Button variant="primary" isDisabled={isUnchanged} onPress={handleApply} style={styles.apply}>
        <Text
          testID="filterApply"
          variant="button_Text_BT3"
          color={isUnchanged ? 'text_Button_Disabled' : 'text_Button_Primary'}
        >
          {isNothing ? texts.nothing_selected_text : texts.apply_text}
        </Text>
      </Button>
    </View>
  );
}

type SearchProps = { value: string; placeholder: string; onChangeText: (text: string) => void };

const FilterSearchBox = (props: SearchProps) => (
  <View testID="filterSearchBoxView" style={styles.search}>
    <TiltedSearchIcon />
    <TextInput
      testID="filterSearchBoxText"
      placeholderTextColor={light.text_Low_Emphasis}
      style={styles.searchText}
      {...props}
    />
  </View>
);

const { light } = COLORS;

const styles = StyleSheet.create({
  box: { flexShrink: 1, height: 0.7 * WINDOW_HEIGHT, borderTopWidth: 1, borderColor: light.border_Secondary },
  header: { margin: 24, marginTop: 30 },
  footer: {
    height: 0.1 * WINDOW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: light.background_Primary,
    elevation: 8,
    shadowOpacity: 0.1,
    shadowOffset: { width: 0, height: -4 },
  },
  third: { flex: 1, alignItems: 'center' },
  apply: { width: (WINDOW_WIDTH * 2) / 3 - 40, marginHorizontal: 20 },
  search: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    margin: 12,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: light.border_Secondary,
  },
  searchText: {
    flex: 1,
    // A browser's field would rather squeeze the icon.
    minWidth: 0,
    marginLeft: 8,
    fontSize: 16,
    color: light.text_High_Emphasis,
    fontFamily: FONT_CONSTANTS.BASIS_GROTESQUE_PRO_REGULAR,
  },
});
