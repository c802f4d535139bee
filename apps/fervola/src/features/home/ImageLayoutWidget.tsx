import { CarouselViewer } from '@fervola/components/CarouselViewer';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { STRING_LABELS } from '@fervola/shell/stringLabels';
import { getDataForMXNWidget } from '@fervola/shell/utilities/getDataForMXNWidget';
import { useOnMount } from '@platform/useOnMount';
import { memo, useMemo } from 'react';
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { CollectionListCarousel } from './components/layout/CollectionListCarousel';
import { SingleImageBanner } from './components/layout/SingleImageBanner';
import { type LayoutCard, type OnCollection, readLayoutItems, restaurantContext } from './logic/layoutCard';

type Props = OnCollection & {
  data?: LayoutCard | null;
  sourceScreen?: string;
  widgetVerticalPos?: number;
  isInViewport?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  customStyle?: StyleProp<ViewStyle>;
  journeyId?: string | null;
  showLoader?: boolean;
  singleImageCustomStyle?: StyleProp<ImageStyle>;
  useContainerStyle?: boolean;
  restaurantId?: string;
};

/** Pictures with links, in the layout that the server names. */
export const ImageLayoutWidget = memo(function ImageLayoutWidget({
  data,
  widgetVerticalPos,
  containerStyles,
  customStyle,
  showLoader,
  singleImageCustomStyle,
  useContainerStyle,
  ...shared
}: Props) {
  const { sourceScreen, isInViewport, restaurantId } = shared;
  const { layout, header, layoutStyle, style, widgetName } = data ?? {};
  const items = useMemo(() => readLayoutItems(data?.data), [data]);
  const columns = useMemo(
    () => getDataForMXNWidget(layout?.rows, layout?.columns, items),
    [items, layout?.rows, layout?.columns],
  );

  useOnMount(() => {
    if (sourceScreen !== LOG_SCREEN_NAME.RESTAURANT_DETAIL) return;
    const context = restaurantContext(restaurantId, header?.title);
    logImpression(EVENTS.EVENTDEAL_WIDGET_VIEW, { screen: sourceScreen, context });
  });

  if (widgetName === STRING_LABELS.TOPICAL_BANNER) {
    return (
      <CarouselViewer
        data={items}
        sourceScreen={sourceScreen}
        isInViewport={isInViewport}
        backendStyles={style}
        layoutStyle={layoutStyle}
        verticalPosition={widgetVerticalPos}
        header={header}
        autoplay
        widgetType={widgetName}
      />
    );
  }
  if (layout?.rows === 1 && layout.columns === 1 && !data?.showListView) {
    return (
      <SingleImageBanner
        {...shared}
        item={items[0]}
        header={header}
        backendStyles={style}
        containerStyle={layoutStyle?.imageContainerStyle}
        verticalPosition={widgetVerticalPos}
        showLoader={showLoader}
        singleImageCustomStyle={singleImageCustomStyle}
        useContainerStyle={useContainerStyle}
      />
    );
  }
  return (
    <CollectionListCarousel
      {...shared}
      childrenData={columns}
      verticalPosition={widgetVerticalPos}
      backendStyles={style}
      layoutStyle={layoutStyle}
      layout={layout}
      containerStyle={containerStyles}
      customStyle={customStyle}
      header={header}
      widgetType={widgetName}
      impressionObjectValue={data?.impressionObjectValue}
    />
  );
});
