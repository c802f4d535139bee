import { type ComponentProps, type ComponentType, useContext, useEffect, useState } from 'react';
import { FlatList, type HostInstance, ScrollView, SectionList, VirtualizedList } from 'react-native';
import { Viewport, ViewportContext } from './ViewportContext';

type ScrollProps = Pick<ComponentProps<typeof ScrollView>, 'onLayout' | 'onScroll' | 'onContentSizeChange'>;

/** Adds to a list or scroll view that every `InView` inside is told when it moves. */
function tracking<List>(Scroller: List): List {
  const Plain = Scroller as ComponentType<ScrollProps>;

  function TrackingList({ onLayout, onScroll, onContentSizeChange, ...rest }: ScrollProps) {
    const outer = useContext(ViewportContext);
    const [viewport] = useState(() => new Viewport(outer));
    useEffect(() => viewport.follow(), [viewport]);

    return (
      <ViewportContext value={viewport}>
        <Plain
          {...rest}
          onLayout={event => {
            viewport.place(event.currentTarget as HostInstance);
            onLayout?.(event);
          }}
          onScroll={event => {
            viewport.moved();
            onScroll?.(event);
          }}
          onContentSizeChange={(width, height) => {
            viewport.moved();
            onContentSizeChange?.(width, height);
          }}
        />
      </ViewportContext>
    );
  }
  return TrackingList as List;
}

export const IOScrollView = tracking(ScrollView);
export const IOFlatList = tracking(FlatList);
export const IOSectionList = tracking(SectionList);
export const IOVirtualizedList = tracking(VirtualizedList);
