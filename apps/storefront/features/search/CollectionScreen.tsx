import { HeaderHeightContext } from '@react-navigation/elements';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { shadow } from '@storefront/design/theme/shadow';
import { useTheme } from '@storefront/design/theme/useTheme';
import { BaseWidgetModifier } from '@storefront/features/home/widgets/BaseWidgetModifier';
import type { WidgetRecord } from '@storefront/features/home/widgets/widgetRecord';
import type { RootRoutes } from '@storefront/navigation/routes';
import { useData } from '@storefront/shell/dataCache/useData';
import { FocusAwareStatusBar } from '@storefront/ui-kit/focus/FocusAwareStatusBar';
import { IOFlatList } from '@storefront/ui-kit/viewport/IOScrollView';
import { AsyncComponent } from '@storefront/ui-kit/widgets/AsyncComponent';
import {
  ViewableItemsContext,
  ViewableItemsContextProvider,
} from '@storefront/ui-kit/widgets/ViewableItemsContext';
import { use, useRef, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CollectionDetailsPlaceHolder } from './components/collection/CollectionDetailsPlaceHolder';
import { HeaderLeft } from './components/collection/HeaderLeft';
import { Collection } from './data/collection';

type Props = NativeStackScreenProps<RootRoutes, 'Collection'>;

const HEADER_HEIGHT = 56;
/** The scroll offset at which the header appears over a video, whose controls are out of sight by then. */
const VIDEO_HEADER_FROM = 91;
const SCROLL_EVENT_MS = 16;
const VIEWABILITY = { viewAreaCoveragePercentThreshold: 5, minimumViewTime: 200, waitForInteraction: true };

/** A page that the server composes of widgets: stores, products and more around one theme. */
export const CollectionScreen = ({ route: { params } }: Props) => (
  <>
    <FocusAwareStatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
    <ViewableItemsContextProvider>
      <AsyncComponent fallback={CollectionDetailsPlaceHolder}>
        <CollectionContent id={params.id} />
      </AsyncComponent>
    </ViewableItemsContextProvider>
  </>
);

function CollectionContent({ id }: { id: string }) {
  const { widgets } = useData(Collection({ collectionId: id }));
  const { value } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { onViewableItemsChanged } = use(ViewableItemsContext);
  const list = useRef<FlatList<WidgetRecord>>(null);
  const [isScrolled, setIsScrolled] = useState(false);

  const height = top + HEADER_HEIGHT;
  const video = widgets.find(({ type }) => type === 'HEADER_WIDGET')?.theme;
  const hasVideo = video?.backgroundType === 'VIDEO' && Boolean(video.backgroundLink);
  const headerFrom = hasVideo ? VIDEO_HEADER_FROM : height;

  return (
    <View style={[styles.page, { backgroundColor: value['color-background-primary'] }]}>
      <HeaderHeightContext value={height}>
        <IOFlatList
          ref={list}
          testID="collection"
          data={widgets}
          keyExtractor={widget => widget.id}
          renderItem={({ item, index }) => <BaseWidgetModifier item={item} index={index} />}
          bounces={false}
          overScrollMode="never"
          removeClippedSubviews
          scrollEventThrottle={SCROLL_EVENT_MS}
          onScroll={({ nativeEvent }) => {
            // Called by hand, as the list doesn't count a mouse wheel as an interaction.
            list.current?.recordInteraction();
            setIsScrolled(nativeEvent.contentOffset.y > headerFrom);
          }}
          viewabilityConfig={VIEWABILITY}
          onViewableItemsChanged={onViewableItemsChanged}
          contentContainerStyle={{ paddingBottom: bottom + 20 }}
        />
      </HeaderHeightContext>
      {(isScrolled || !hasVideo) && (
        <CollectionHeader widget={widgets[0]} isSolid={isScrolled} height={height} />
      )}
    </View>
  );
}

type HeaderProps = { widget?: WidgetRecord; isSolid: boolean; height: number };

/** Lies over the collection's own header, and replaces it once that has been scrolled away. */
function CollectionHeader({ widget, isSolid, height }: HeaderProps) {
  const { value } = useTheme();
  const { top } = useSafeAreaInsets();
  return (
    <View
      pointerEvents="box-none"
      style={[
        styles.header,
        { minHeight: height, paddingTop: top + 10 },
        isSolid && { backgroundColor: value['color-background-primary'], ...shadow(4) },
      ]}
    >
      {isSolid ? (
        <HeaderLeft label={widget?.label} title={widget?.title} />
      ) : (
        <HeaderLeft iconColor={widget?.theme?.color} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { position: 'absolute', top: 0, left: 0, right: 0, paddingHorizontal: 16 },
});
