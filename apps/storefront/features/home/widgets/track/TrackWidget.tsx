import { afterInteractions } from '@platform/afterInteractions';
import { useFocusEffect } from '@react-navigation/native';
import { useLocationContext } from '@storefront/shell/address/LocationContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { readRecords } from '@storefront/shell/api/readRecords';
import { fetchNow } from '@storefront/shell/dataCache/dataCache';
import { Logger } from '@storefront/shell/Logger';
import { WidgetBoundary } from '@storefront/ui-kit/loaders/WidgetBoundary';
import { memo, useCallback } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { TrackOrderWidgets } from '../../data/home';
import { HOME_EVENTS } from '../../events';
import { HorizontalSlider } from '../HorizontalSlider';
import { WidgetHeader } from '../WidgetHeader';
import type { WidgetProps } from '../widgetRecord';
import { type OrderCard, TrackWidgetCard } from './TrackWidgetCard';

type Props = Pick<WidgetProps<{ cards?: OrderCard[] }>, 'widgetDetails' | 'style'>;

/** The shopper's latest orders with their state when the home last came to the front. */
export const TrackWidget = memo(function TrackWidget({ widgetDetails, style }: Props) {
  const { id: widgetId, type: widgetType, title: widgetName, data } = widgetDetails;
  const { width } = useWindowDimensions();
  const { lat = '', lng = '' } = useLocationContext() ?? {};
  const cards = readRecords(data?.cards);

  useFocusEffect(
    useCallback(
      () =>
        afterInteractions(() => {
          // After a failure the former cards stay.
          fetchNow(TrackOrderWidgets({ lat, lng, widgetId })).catch(Logger.recordError);
        }),
      [lat, lng, widgetId],
    ),
  );

  const widget = { widgetId, widgetType, widgetName };
  const orderAt = (index: number) => {
    const { id, storeName, subStatus } = cards[index] ?? {};
    return { vendorId: storeName, orderStatus: subStatus, orderId: id };
  };
  const cardAt = (position: number) => ({
    category: HOME_EVENTS.TRACK_ORDER,
    context: {
      position,
      ...widget,
      ...orderAt(position),
      isDownloadCTA: Boolean(cards[position]?.items?.[0]?.digitalAssetInfo),
      meetJoinPresent: Boolean(cards[position]?.appointmentLink),
    },
  });

  // Created here, not for each card, so that the slider draws its cards again only when they have changed.
  const events = {
    sendImpressionEvent: (isVisible: boolean, index: number) =>
      isVisible && Analytics.impressionEvent(cardAt(index)),
    sendClickEvent: (index: number) => Analytics.clickEvent(cardAt(index)),
    sendDownloadClickEvent: (index: number) =>
      Analytics.clickEvent({ category: HOME_EVENTS.TRACK_DOWNLOAD, context: orderAt(index) }),
    sendJoinClickEvent: (position: number) =>
      Analytics.clickEvent({
        category: HOME_EVENTS.TRACK_JOIN_MEET,
        context: { ...orderAt(position), position, ...widget },
      }),
  };

  return (
    <View style={[styles.widget, style]}>
      <WidgetHeader title={widgetName} />
      <HorizontalSlider
        data={cards}
        slideWidth={width}
        canShowIndicator={cards.length > 1}
        renderItem={({ item, index }) => (
          <View style={{ width: width - 32, marginHorizontal: 16 }}>
            <WidgetBoundary record={item}>
              <TrackWidgetCard
                cta={item.cta}
                slug={item.slug}
                item={item}
                index={index}
                digitalAssetInfo={item.items?.[0]?.digitalAssetInfo}
                {...events}
              />
            </WidgetBoundary>
          </View>
        )}
      />
    </View>
  );
});

const styles = StyleSheet.create({ widget: { marginTop: 24 } });
