import { type ComponentProps, useEffectEvent, useState } from 'react';
import { FlatList, View } from 'react-native';
import { type CircleLook, StoryCircleListItem } from './StoryCircleListItem';
import type { ViewerHighlight } from './ViewerHighlight';

export type StoryCircleListProps = CircleLook & {
  data: ViewerHighlight[];
  handleStoryItemPress: (highlight: ViewerHighlight, index: number) => void;
  showText?: boolean;
  /** Props of the list, which override its own. */
  avatarFlatListProps?: Partial<ComponentProps<typeof FlatList<ViewerHighlight>>>;
  analytics: { sendHighlightImpression: (id: string) => void };
};

type Viewable = { changed: { item: ViewerHighlight; isViewable: boolean }[] };

const WHOLE = { itemVisiblePercentThreshold: 100, minimumViewTime: 300, waitForInteraction: false };

/** The groups of stories in a row. */
export function StoryCircleListView({
  data,
  handleStoryItemPress,
  showText = true,
  avatarFlatListProps,
  analytics,
  ...look
}: StoryCircleListProps) {
  const report = useEffectEvent(({ changed }: Viewable) => {
    for (const { item, isViewable } of changed) {
      if (isViewable) analytics.sendHighlightImpression(item.user_id);
    }
  });
  // Kept in state, as the list keeps the listener that it mounts with.
  const [onViewableItemsChanged] = useState(() => (info: Viewable) => report(info));

  return (
    <FlatList
      horizontal
      data={data}
      keyExtractor={(_, index) => `${index}`}
      showsHorizontalScrollIndicator={false}
      viewabilityConfig={WHOLE}
      onViewableItemsChanged={onViewableItemsChanged}
      ListFooterComponent={END}
      renderItem={({ item, index }) => (
        <StoryCircleListItem
          {...look}
          highlight={item}
          isFirst={index === 0}
          showText={showText}
          onPress={() => handleStoryItemPress(item, index)}
        />
      )}
      {...avatarFlatListProps}
    />
  );
}

const END = <View style={{ width: 8 }} />;
