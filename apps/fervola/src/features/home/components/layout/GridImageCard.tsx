import { useReactiveVar } from '@apollo/client/react';
import { CardPicture } from '@fervola/components/CardPicture';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { currentLocationVariable } from '@fervola/graphql/clientState';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClevertapEvent, logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_EVENT_NAME, LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { BottomSheetUtils } from '@fervola/shell/bottomSheet';
import { FREQUENCY_CAPPING_MODE, SCREEN_WIDTH } from '@fervola/shell/constants';
import { getScreenNameAndProps } from '@fervola/shell/deeplinks';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { trackFrequencyCapping } from '@fervola/shell/host/hostBridge';
import type { ServerDimensions } from '@fervola/shell/utilities/getWidthHeightStyles';
import { removeNullValues } from '@fervola/shell/utilities/removeNullValues';
import { Pressable, StyleSheet } from 'react-native';
import {
  type CollectionInfo,
  getStyles,
  isSponsored,
  type LayoutHeader,
  type LayoutItem,
  type LayoutStyle,
  logAd,
  type OnCollection,
  restaurantContext,
} from '../../logic/layoutCard';

type Props = OnCollection & {
  data: LayoutItem;
  header?: LayoutHeader | null;
  backendStyles?: ServerDimensions | null;
  /** The card's column, and how many there are. */
  index: number;
  datalength: number;
  columnLength?: number | null;
  layoutStyle?: LayoutStyle | null;
  isLastInColumn: boolean;
  sourceScreen?: string;
  verticalPosition?: number;
  widgetType?: string | null;
  journeyId?: string | null;
  analyticsContext: string;
  openMoreModal: () => void;
  restaurantId?: string;
  isInSheet?: boolean;
};

/** One picture of a grid, with its link. */
export function GridImageCard(props: Props) {
  const { data, header, backendStyles, index, datalength, columnLength, layoutStyle, isLastInColumn } = props;
  const { sourceScreen, widgetType, journeyId, analyticsContext, openMoreModal, restaurantId } = props;
  const location = useReactiveVar(currentLocationVariable);
  const { id, actionCta: link, frequencyCapping: capping } = data;
  const size = getStyles(backendStyles);
  const analyticsPos = getPosition(data.tileWidgetIndex);

  function press() {
    if (data.isMore) {
      logImpression(EVENTS.EASY_NAV_EXPAND_VIEW_HALF_CARD, { screen: sourceScreen ?? '' });
      openMoreModal();
      return;
    }
    const collectionId = getScreenNameAndProps(link)?.extraProps.collectionId ?? '';
    const collectionInfo: CollectionInfo = {
      sn: AppGlobals.currentScreen,
      w: header?.title || `carousal_banner_${id}`,
      cid: collectionId,
      title: data.title,
    };
    if (capping?.cappingEnabled && journeyId) {
      const { entityType, entityId } = data;
      const { cappingEnabled, cappingMode } = capping;
      trackFrequencyCapping(journeyId, FREQUENCY_CAPPING_MODE.CLICK, {
        entityType,
        entityId,
        cappingEnabled,
        cappingMode,
      });
    }
    // The sheet lies over every screen, and would cover the one that opens.
    if (props.isInSheet && link) BottomSheetUtils.closeModal();
    handleNavigation(link, undefined, undefined, false, { collectionInfo });
    if (header?.imageId) {
      logClevertapEvent(LOG_EVENT_NAME.FERVOLA_EXCLUSIVE_DEALS_COLLECTION_CLICK, {
        city: location.city,
        cxLocality: location.areaName,
        bannerURL: data.imageId,
        collectionID: collectionId,
        screenName: sourceScreen,
        landingPageURL: link,
      });
    }
    logPress();
  }

  function logPress() {
    const place = { ...props, adsData: header?.adsData };
    if (widgetType) {
      const event = EVENTS.SERVER_NAMED(widgetType, data.clickObjectValue || 'image-card-click');
      logClickEvent(event, { screen: sourceScreen, position: analyticsPos, context: id ?? undefined });
    } else if (isSponsored(place)) {
      logAd('click', data, analyticsPos, place);
    } else if (sourceScreen === LOG_SCREEN_NAME.RESTAURANT_DETAIL) {
      const column = getPosition(index);
      const details = restaurantContext(restaurantId, header?.title);
      logClickEvent(EVENTS.EVENT_CLICK, {
        screen: sourceScreen,
        position: column,
        context: link ?? undefined,
      });
      logClickEvent(EVENTS.EVENTDEAL_CLICK, { screen: sourceScreen, position: column, context: details });
    } else {
      logClickEvent(EVENTS.COLLECTION_ITEM_CLICK, {
        screen: sourceScreen,
        position: analyticsPos,
        context: convertJsonToString({ widget_title: analyticsContext, collection_id: id }),
      });
    }
  }

  const { itemSpacing, lineSpacing, lastItemSpacing, adsFirstItemSpacing } = layoutStyle ?? {};
  const isSpread = !!columnLength && size.width * columnLength <= SCREEN_WIDTH;
  const titleWidth = isSpread ? (SCREEN_WIDTH - 24 * (columnLength + 1)) / columnLength : size.width;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={data.title || 'Banner'}
      onPress={press}
      style={[
        styles.card,
        !!(itemSpacing?.marginLeft || itemSpacing?.marginRight) && removeNullValues(itemSpacing),
        index === datalength - 1 && lastItemSpacing != null && { marginRight: lastItemSpacing },
        !isLastInColumn && lineSpacing != null && { marginBottom: lineSpacing },
        index === 0 && adsFirstItemSpacing != null && { marginLeft: adsFirstItemSpacing },
      ]}
    >
      <CardPicture url={data.imageId ? formatCloudinaryUrl(data.imageId) : undefined} size={size} />
      {!!data.title && (
        <Text
          testID="imageTitle"
          variant="body_B2_Bold"
          textAlign="center"
          // Two lines for each title keep the pictures below in line with their neighbours.
          minLines={isLastInColumn ? undefined : 2}
          style={[styles.title, { width: titleWidth }]}
        >
          {data.title}
        </Text>
      )}
      {!!data.entityCountDescription && (
        <Text variant="body_B3_Reg" style={styles.count}>
          {data.entityCountDescription}
        </Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', marginHorizontal: 7 },
  title: { marginTop: 4 },
  count: { marginTop: 2 },
});
