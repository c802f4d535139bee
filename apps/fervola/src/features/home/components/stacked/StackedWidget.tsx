import { ChipFilters } from '@fervola/components/ChipFilters';
import { WidgetHeader } from '@fervola/components/WidgetHeader';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { scaleSize } from '@fervola/design/theme/scaleSize';
import { getVariant } from '@fervola/design/utilities/getVariant';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { DEFAULT_CARD_WIDTH, RX_TILE_SCALE, STACKED_TILE_SCALE } from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { pictureOf } from '@fervola/shell/utilities/pictureOf';
import { removeNullValues } from '@fervola/shell/utilities/removeNullValues';
import { memo, useEffect, useRef, useState } from 'react';
import { FlatList, type ListViewToken, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import {
  logStackedScroll,
  logStackedTileClick,
  type StackedData,
  StackedDisplayStyle,
  type StackedRestaurant,
} from '../../logic/stacked';
import { NearByTile } from '../../NearByTile';
import { StackedRestaurantTile } from './StackedRestaurantTile';

type Props = {
  data?: StackedData | null;
  widgetType?: string | null;
  verticalPosition: number;
  sourceScreen: string;
};

const IN_VIEW = { itemVisiblePercentThreshold: 50, waitForInteraction: false };
const SQUARE = scaleSize(DEFAULT_CARD_WIDTH * STACKED_TILE_SCALE);
const WIDE = DEFAULT_CARD_WIDTH * RX_TILE_SCALE;
const FOOTERS = {
  [StackedDisplayStyle.FULL_BLEED]: { width: WIDE, height: WIDE * 0.75 },
  [StackedDisplayStyle.MINIATURE]: { width: SQUARE, height: SQUARE },
};
const isDrawn = (style: unknown): style is StackedDisplayStyle =>
  typeof style === 'string' && style in FOOTERS;

/** Several collections of restaurants in one place, a tab for each. */
export const StackedWidget = memo(function StackedWidget({
  data,
  widgetType,
  verticalPosition,
  sourceScreen,
}: Props) {
  const { header, widgetSeparatorConfig, stackedWidgetInfo } = data ?? {};
  const tabs = data?.tabs?.filter(tab => tab !== null) ?? [];
  const defaultTab = tabs[0]?.id ?? undefined;
  const [chosenTab, setChosenTab] = useState(defaultTab);
  // Newer data may lack the chosen tab.
  const selectedTab = (tabs.some(({ id }) => id === chosenTab) ? chosenTab : defaultTab) ?? '';
  const list = useRef<FlatList<StackedRestaurant>>(null);

  const content = stackedWidgetInfo?.find(info => info?.tabId === selectedTab);
  const { restaurants: listed, collectionId: id } = content?.stackedDetails?.fervolaRestaurants ?? {};
  const restaurants = listed?.filter(restaurant => restaurant !== null) ?? [];
  const collectionId = id ?? undefined;
  const widgetName = header?.title ?? '';
  const place = { widgetName, selectedTab, defaultTab, collectionId, widgetVerticalPos: verticalPosition };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each tab.
  useEffect(() => {
    const context = convertJsonToString({
      default_option: defaultTab,
      widget_name: header?.title ?? undefined,
      verticalPosition,
      collection_name: selectedTab,
      collection_id: collectionId,
    });
    logImpression(EVENTS.STACKED_WIDGET_VIEW, { screen: sourceScreen, position: verticalPosition, context });
  }, [selectedTab]);

  function select(tab: string) {
    setChosenTab(tab);
    if (restaurants.length) list.current?.scrollToOffset({ offset: 0, animated: true });
  }

  // The list keeps the listener that it mounts with, so that one calls this ref.
  const follow = useRef((_viewable: ListViewToken[]) => {});
  follow.current = ([first]) =>
    first && logStackedScroll(sourceScreen, first.item.info ?? undefined, first.index ?? undefined, place);
  const [onViewableItemsChanged] = useState(
    () => (change: { viewableItems: ListViewToken[] }) => follow.current(change.viewableItems),
  );

  const textCta = content?.ctaDetail?.textCta;
  function openAll() {
    handleNavigation(textCta?.link);
    const context = convertJsonToString({
      widget_name: header?.title ?? undefined,
      verticalPosition,
      collection_name: selectedTab,
      collection_id: collectionId,
      default_option: defaultTab,
    });
    const position = getPosition(restaurants.length);
    logClickEvent(EVENTS.STACKED_VIEW_ALL_CLICK, { screen: sourceScreen, position, context });
  }

  const displayStyle = content?.layout?.displayStyle;
  const isWide = displayStyle === StackedDisplayStyle.FULL_BLEED;
  return (
    <View style={removeNullValues(widgetSeparatorConfig)}>
      <WidgetHeader
        title={widgetName}
        titleTextVariant={getVariant(header?.headerStyling?.titleFontName, 'header_H5')}
        titleTextStyle={header?.headerStyling?.titleStyle as StyleProp<TextStyle>}
        customHeaderStyle={removeNullValues(header?.headerStyle)}
        showSeparator={header?.headerStyling?.showSeparator}
      />
      <ChipFilters
        sourceScreen={sourceScreen}
        tabs={tabs}
        selectedTab={selectedTab}
        setSelectedTab={select}
        widgetName={widgetName}
        verticalPosition={verticalPosition}
        defaultTab={defaultTab ?? ''}
        collectionId={collectionId}
      />
      {isDrawn(displayStyle) && (
        <FlatList
          key={displayStyle}
          ref={list}
          testID="stackedRestaurants"
          horizontal
          showsHorizontalScrollIndicator={false}
          data={restaurants}
          keyExtractor={(_, index) => String(index)}
          viewabilityConfig={IN_VIEW}
          onViewableItemsChanged={onViewableItemsChanged}
          initialNumToRender={3}
          windowSize={5}
          contentContainerStyle={[
            styles.list,
            removeNullValues(content?.layout?.containerPaddingStyle),
            isWide && styles.wideList,
          ]}
          renderItem={({ item, index }) =>
            isWide ? (
              <StackedRestaurantTile
                {...place}
                item={item}
                indexPos={index}
                analyticsContext={header?.title ?? widgetType ?? undefined}
                defaultTab={defaultTab ?? ''}
                sourceScreen={sourceScreen}
              />
            ) : (
              <NearByTile
                nearbyResId={item.info?.id}
                name={item.info?.name ?? ''}
                imageSrc={pictureOf(item.info?.mediaFiles)}
                offerTitle={item.info?.offerInfoV2?.vendorOffer?.header}
                cta={item.cta}
                index={index}
                locality={item.info?.locality}
                isFavourite={item.info?.isFavourite}
                width={SQUARE}
                height={SQUARE}
                customStyle={styles.square}
                sourceScreen={sourceScreen}
                logEvent={() =>
                  logStackedTileClick(sourceScreen, item.info ?? {}, index, {
                    ...place,
                    collectionId: collectionId ?? '',
                    widgetVerticalPos: index,
                  })
                }
              />
            )
          }
          ListFooterComponent={
            textCta?.background && textCta.link ? (
              <ImageWithLoader
                testID="stackedViewAll"
                imageUrl={formatCloudinaryUrl(textCta.background, FOOTERS[displayStyle].width)}
                {...FOOTERS[displayStyle]}
                resizeMode="stretch"
                accessibilityLabel="See all"
                onPress={openAll}
                customStyles={styles.footer}
              />
            ) : (
              <View style={styles.gap} />
            )
          }
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  list: { paddingTop: 16 },
  wideList: { paddingLeft: 16 },
  square: { marginRight: 12 },
  footer: { borderRadius: 12 },
  gap: { width: 4 },
});
