import { memo, useMemo, useRef, useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { readWidgets } from '../../data/readWidgets';
import { BaseWidgetModifier } from '../BaseWidgetModifier';
import { useCtaHandler } from '../useCtaHandler';
import type { WidgetProps, WidgetRecord } from '../widgetRecord';
import { StackWidgetHeader } from './StackWidgetHeader';
import { isSmallProduct, stackRows } from './stackRows';

type ViewabilityReport = { changed: { isViewable: boolean; index?: number | null }[] };
type StackOfWidgets = { widgets?: unknown; stackInfo?: { columns?: number } };

const SIDE = 16;
const GAP = 12;
const SCROLL_INTERVAL = 50;
const VIEWABILITY = { itemVisiblePercentThreshold: 30, minimumViewTime: 300, waitForInteraction: false };

/**
 * The heights of each stack's rows, by window width. When the feed draws a stack again, only its first rows
 * are there at first; reserving the others' height keeps the content below in place.
 */
const heights = new WeakMap<object, Record<number, number>>();

/** A widget that contains others, with small product cards side by side. */
export const StackWidget = memo(function StackWidget({ widgetDetails }: WidgetProps<StackOfWidgets>) {
  const { title, cta, data } = widgetDetails;
  const openCta = useCtaHandler();
  const { width } = useWindowDimensions();
  const [scrollPos, setScrollPos] = useState(0);
  const [visibleRows, setVisibleRows] = useState<ReadonlySet<number>>(new Set());
  const lastScroll = useRef(0);

  const columns = Math.max(1, Math.floor(Number(data?.stackInfo?.columns)) || 1);
  const isGrid = columns > 1;
  const fullWidth = width - 2 * SIDE;
  const rows = useMemo(() => stackRows(readWidgets(data?.widgets), columns), [data, columns]);

  const height = (data && heights.get(data)?.[width]) ?? 0;
  const keepHeight = (_width: number, drawn: number) => {
    if (data && drawn > height) heights.set(data, { ...heights.get(data), [width]: drawn });
  };

  const [reportVisible] = useState(() => ({ changed }: ViewabilityReport) => {
    setVisibleRows(new Set(changed.filter(({ isViewable }) => isViewable).map(({ index }) => index ?? 0)));
  });
  const follow = ({ nativeEvent, timeStamp }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // The surrounding list passes its events on without a limit.
    if (timeStamp - lastScroll.current < SCROLL_INTERVAL) return;
    lastScroll.current = timeStamp;
    setScrollPos(nativeEvent.contentOffset.y);
  };

  const renderRow = ({ item: row, index }: { item: WidgetRecord[]; index: number }) => {
    const isShared = isGrid && isSmallProduct(row[0]);
    const isVisible = visibleRows.has(index);
    const layoutWidth = isShared ? (fullWidth - GAP) / columns : fullWidth;
    return (
      <View style={[styles.row, isShared && styles.sharedRow, !isGrid && index > 0 && styles.nextRow]}>
        {row.map(widget => (
          <View key={widget.id} style={isShared && { width: layoutWidth }}>
            {widget.data ? (
              <BaseWidgetModifier
                item={widget}
                index={index}
                isStackedWidget
                layoutWidth={layoutWidth}
                // Rows out of sight needn't follow the scrolling.
                scrollPos={isVisible ? scrollPos : undefined}
                isVisible={isVisible}
              />
            ) : null}
          </View>
        ))}
      </View>
    );
  };

  // Not a disabled pressable, which would make screen readers call its cards disabled, too.
  const Frame = cta ? Pressable : View;
  return (
    <Frame {...(cta && { accessible: false, tabIndex: -1, onPress: () => openCta(cta) })}>
      {title ? <StackWidgetHeader headerTitle={title} /> : null}
      {rows.length > 0 && (
        <FlatList
          testID="stack-widgets-list"
          data={rows}
          renderItem={renderRow}
          keyExtractor={([first]) => first?.id ?? ''}
          initialNumToRender={2}
          maxToRenderPerBatch={2}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={SCROLL_INTERVAL}
          onScroll={follow}
          viewabilityConfig={VIEWABILITY}
          onViewableItemsChanged={reportVisible}
          onContentSizeChange={keepHeight}
          contentContainerStyle={{ minHeight: height }}
          style={isGrid ? styles.grid : !title && styles.untitled}
        />
      )}
    </Frame>
  );
});

const styles = StyleSheet.create({
  // Rows without a drawable widget still need a height: the surrounding list only continues when this one
  // grows.
  row: { minHeight: 1 },
  grid: { marginHorizontal: SIDE },
  untitled: { marginTop: 32 },
  sharedRow: { flexDirection: 'row', justifyContent: 'space-between' },
  nextRow: { marginTop: 24 },
});
