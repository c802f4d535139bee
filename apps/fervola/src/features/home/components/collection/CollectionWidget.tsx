import type { ApplyFilters } from '@fervola/components/filterSelection';
import type { SmartListViewState } from '@fervola/components/SmartListViewStates';
import { SortAndFilter } from '@fervola/components/SortAndFilter';
import { COLORS } from '@fervola/design/theme/colors';
import { proxyConfigVariable } from '@fervola/graphql/clientState';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { getScreenNameAndProps } from '@fervola/shell/deeplinks';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FeaturedRestaurantWidget } from '../../FeaturedRestaurantWidget';
import { ImageLayoutWidget } from '../../ImageLayoutWidget';
import type { CollectionRow, CollectionRowOf } from '../../logic/collectionRow';
import type { OnCollection } from '../../logic/layoutCard';
import { RestaurantTicketTile } from '../../RestaurantTicketTile';
import { RestaurantTile } from '../../RestaurantTile';

type Props<Row = CollectionRow> = Omit<OnCollection, 'layoutWidgetType'> & {
  widgetCard: Row;
  index: number;
  viewState: SmartListViewState;
  isInViewport: boolean;
  /** The diner scrolls down. */
  isDown: boolean;
  applyCollectionFilters: ApplyFilters;
  /** The position of the first restaurant. */
  listPosition: number;
  /** What stands above the rows; given to the first row only. */
  HeaderComponent?: ReactNode;
  HeaderRightComponent?: ReactNode;
};
type Name = CollectionRow['__typename'];
type Renderers = { [Type in Name]: (props: Props<CollectionRowOf<Type>>) => ReactNode };

const { COLLECTION_DETAILS, COLLECTION_SORT_FILTER } = LOG_SCREEN_NAME;

const onCollection = ({ collectionEntrySource, collectionHeaderData, collectionId }: Props<unknown>) => ({
  collectionEntrySource,
  collectionHeaderData,
  collectionId,
});

const LayoutRow = (
  props: Props<CollectionRowOf<'GridWidget_ImageInfoLayoutCard' | 'GridWidget_MediaInfoLayoutCard'>>,
) => (
  <ImageLayoutWidget
    {...onCollection(props)}
    sourceScreen={COLLECTION_DETAILS}
    widgetVerticalPos={props.index}
    data={props.widgetCard.data}
    isInViewport={props.isInViewport}
    layoutWidgetType={props.widgetCard.__typename}
  />
);

const RENDERERS: Renderers = {
  CollectionMasthead: ({ HeaderComponent, HeaderRightComponent }) => (
    <View style={styles.masthead}>
      {HeaderComponent}
      {HeaderRightComponent}
    </View>
  ),
  MervanYelvoRestaurant(props) {
    const { widgetCard, index, viewState } = props;
    const { info, cta } = widgetCard.data ?? {};
    return (
      <RestaurantTile
        {...onCollection(props)}
        testID="RestaurantTileTestID"
        info={{ ...info, distance: info?.locationInfo?.distanceString }}
        ctaLink={cta?.link ?? ''}
        mediaArr={info?.mediaFiles}
        offers={info?.offerInfoV2}
        scale={1}
        viewState={viewState}
        sourceScreen={COLLECTION_DETAILS}
        clickedIndex={index}
        restaurantId={getScreenNameAndProps(cta?.link)?.extraProps.restaurantID}
        indexOfRxInListing={widgetCard.indexOfRxInListing}
        widgetVerticalPos={props.listPosition}
        rxAutoScrollEnabled={proxyConfigVariable()?.rxAutoScrollEnabled ?? false}
      />
    );
  },
  MervanYelvoRestaurantTicketInfo: ({ widgetCard: { data }, index }) => (
    <RestaurantTicketTile
      ticketListingInfo={data?.info?.ticketListingInfo}
      restaurantInfo={data?.info}
      cta={data?.cta}
      sourceScreen={COLLECTION_DETAILS}
      index={index}
    />
  ),
  InlineViewFilterSortWidget: ({ widgetCard: { data }, applyCollectionFilters, isDown }) => (
    <SortAndFilter
      {...data}
      applyFilters={applyCollectionFilters}
      sourceScreen={COLLECTION_SORT_FILTER}
      isDown={isDown}
    />
  ),
  GridWidget_ImageInfoLayoutCard: LayoutRow,
  GridWidget_MediaInfoLayoutCard: LayoutRow,
  GridWidget_FeaturedFervolaRestaurants: props => (
    <FeaturedRestaurantWidget
      data={props.widgetCard.data}
      isInViewport={props.isInViewport}
      verticalPosition={props.index}
      sourceScreen={COLLECTION_DETAILS}
      collectionEntrySource={props.collectionEntrySource}
    />
  ),
};

/** Draws one row of a collection; nothing for a kind that this version doesn't know. */
export const CollectionWidget = memo(function CollectionWidget(props: Props) {
  const render = RENDERERS[props.widgetCard.__typename] as ((row: Props) => ReactNode) | undefined;
  return render?.(props) ?? null;
});

const styles = StyleSheet.create({
  masthead: {
    overflow: 'hidden',
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: COLORS.light.background_Secondary,
  },
});
