import { InlineChip } from '@fervola/design/controls/InlineChip';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { memo, useRef } from 'react';
import { type ListViewToken, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SmartList } from './SmartList';

type Colour = string | null;

export type ChipTab = {
  id?: string | null;
  title?: string | null;
  selectedBgColor?: Colour;
  unselectedBgColor?: Colour;
  selectedTextColor?: Colour;
  unselectedTextColor?: Colour;
  selectedBorderColor?: Colour;
  unselectedBorderColor?: Colour;
};

type Props = {
  tabs: readonly ChipTab[];
  /** The id of the selected tab. */
  selectedTab: string;
  setSelectedTab: (id: string) => void;
  sourceScreen: string;
  widgetName?: string;
  verticalPosition?: number;
  defaultTab?: string;
  /** The collection that now shows under the selected tab. */
  collectionId?: string;
  customContainerStyle?: StyleProp<ViewStyle>;
};

/** Tabs as a row of chips. */
export const ChipFilters = memo(function ChipFilters({
  tabs,
  selectedTab,
  setSelectedTab,
  sourceScreen,
  widgetName,
  verticalPosition,
  defaultTab,
  collectionId,
  customContainerStyle,
}: Props) {
  const seen = useRef(new Set<unknown>());
  const place = { verticalPosition, default_collection_name: defaultTab, collection_id: collectionId };

  function select({ id, title }: ChipTab, index: number) {
    setSelectedTab(id ?? '');
    const context = { option_text: title ?? undefined, widget_name: widgetName ?? '', ...place };
    logClickEvent(EVENTS.STACKED_OPTION_CLICK, {
      screen: sourceScreen,
      position: getPosition(index),
      context: convertJsonToString(context),
    });
  }

  // The list keeps the listener that it mounts with, so that one calls this ref.
  const tellSeen = useRef((_viewable: ListViewToken[]) => {});
  tellSeen.current = viewable => {
    for (const { item, index, isViewable } of viewable) {
      const id = item.id ?? undefined;
      if (!isViewable || seen.current.has(id)) continue;
      seen.current.add(id);
      const context = convertJsonToString({ option_text: id, widget_name: widgetName, ...place });
      logImpression(EVENTS.STACKED_OPTION_VIEW, {
        screen: LOG_SCREEN_NAME.FV_HOME,
        position: getPosition(index),
        context,
      });
    }
  };

  return (
    <View testID="chipFilterContainer" style={customContainerStyle}>
      <SmartList
        horizontal
        role="tablist"
        dataList={tabs}
        initialNumToRender={3}
        dependencies={[selectedTab]}
        isCollectionCarousal
        recordEachImpression
        onViewRestaurantViewableItemsChanged={(_index, _type, viewable) => tellSeen.current(viewable)}
        parentContainerStyle={styles.row}
        renderItem={({ item: tab, index }) => (
          <View style={styles.chip}>
            <InlineChip
              testID="inlineChip"
              label={tab.title ?? ''}
              isSelected={tab.id === selectedTab}
              isBaseChip
              isTab
              customStyle={{ ...tab, paddingVertical: 5, textVariant: 'body_B3_Med' }}
              customTextStyle={styles.label}
              onPress={() => select(tab, index)}
            />
          </View>
        )}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { paddingLeft: 16 },
  chip: { marginRight: 8 },
  label: { paddingVertical: 1 },
});
