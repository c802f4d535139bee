import { AdditionalOffersCarousel } from '@fervola/components/AdditionalOffersCarousel';
import { FailedRows } from '@fervola/components/FailedRows';
import { LottieViewer } from '@fervola/components/LottieViewer';
import { SortAndFilter } from '@fervola/components/SortAndFilter';
import { showOfferDetails } from '@fervola/components/showOfferDetails';
import { TextBannerWidget } from '@fervola/components/TextBannerWidget';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { getVariant } from '@fervola/design/utilities/getVariant';
import { proxyConfigVariable } from '@fervola/graphql/clientState';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { DISABLE_SECONDARY_SHIMMER_HOME_WIDGET_COUNT } from '@fervola/shell/constants';
import { OfferTypes } from '@fervola/shell/enumerations';
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { DealsInfoWidget } from '../DealsInfoWidget';
import { FeaturedRestaurantWidget } from '../FeaturedRestaurantWidget';
import { ImageLayoutWidget } from '../ImageLayoutWidget';
import type { HomeRow, HomeRowProps, RowOf } from '../logic/homeRow';
import { RestaurantTile } from '../RestaurantTile';
import { HomeLocationHeader } from './feed/HomeLocationHeader';
import { HomeSearchBar } from './feed/HomeSearchBar';
import { NearbyRestaurantsWidget } from './feed/NearbyRestaurantsWidget';
import { PayBillActionWidget } from './feed/PayBillActionWidget';
import { MxNFlipTextCard } from './MxNFlipTextCard';
import { StackedWidget } from './stacked/StackedWidget';
import { UlmarSavingsCard } from './UlmarSavingsCard';

type Name = HomeRow['__typename'];
type Renderers = { [Type in Name]: (props: HomeRowProps<RowOf<Type>>) => ReactNode };

const { FV_HOME, HOME_SORT_FILTER } = LOG_SCREEN_NAME;

const WidgetFrame = ({ children }: { children?: ReactNode }) => <View style={styles.frame}>{children}</View>;

const RENDERERS: Renderers = {
  LocationHeader: ({ widgetCard: { data } }) => <HomeLocationHeader {...data} />,
  SearchBar({ widgetCard: { data }, hasListing, applyHomeListingFilters }) {
    const { subheaderData: filters, ...state } = data;
    const isLoading = data.showStickyFilter && data.homeListingLoading;
    return (
      <HomeSearchBar {...state} homeListingLoading={isLoading} hasListing={hasListing}>
        {filters?.data && (
          <SortAndFilter
            {...filters.data}
            sourceScreen={HOME_SORT_FILTER}
            applyFilters={applyHomeListingFilters}
          />
        )}
      </HomeSearchBar>
    );
  },
  FailedWidgets: ({ widgetCard: { data } }) => <FailedRows retry={data.retry} />,
  InlineViewFilterSortWidget: ({ widgetCard, showStickyFilter, hasListing, applyHomeListingFilters }) =>
    showStickyFilter && hasListing ? (
      <WidgetFrame />
    ) : (
      <SortAndFilter
        {...widgetCard.data}
        sourceScreen={HOME_SORT_FILTER}
        applyFilters={applyHomeListingFilters}
        showStickyFilter={showStickyFilter}
      />
    ),
  TextBannerWidget: ({ widgetCard: { data }, index }) => (
    <WidgetFrame>
      <TextBannerWidget
        text={data?.bannerText}
        backgroundGradient={data?.backgroundGradient}
        borderColor={data?.borderColour}
        iconStyle={data?.iconStyle}
        cta={data?.action}
        iconUrl={formatCloudinaryUrl(data?.iconUrl)}
        verticalPosition={index}
        sourceScreen={FV_HOME}
      />
    </WidgetFrame>
  ),
  GridWidget_TextBoxV2: ({ widgetCard: { data } }) => (
    <WidgetFrame>
      <Text
        testID="headerId"
        variant={getVariant(data?.headerStyling?.titleFontName, 'header_H5')}
        accessibilityRole="header"
        style={[styles.heading, data?.headerStyling?.titleStyle as StyleProp<TextStyle>]}
      >
        {data?.text}
      </Text>
    </WidgetFrame>
  ),
  // The restaurants are drawn from the listing, one row each.
  GridWidget_MervanYelvoRestaurants: () => null,
  MervanYelvoRestaurant: ({ widgetCard, index, viewState, headingPosition }) => {
    const { info, cta } = widgetCard.data ?? {};
    return (
      info && (
        <WidgetFrame>
          <RestaurantTile
            testID="homeRestaurantTile"
            info={info}
            ctaLink={cta?.link}
            mediaArr={info.mediaFiles}
            offers={info.offerInfoV2}
            scale={1}
            sourceScreen={FV_HOME}
            viewState={viewState}
            clickedIndex={index}
            indexOfRxInListing={widgetCard.indexOfRxInListing}
            widgetVerticalPos={headingPosition}
            rxAutoScrollEnabled={proxyConfigVariable()?.rxAutoScrollEnabled}
          />
        </WidgetFrame>
      )
    );
  },
  GridWidget_NearByMervanYelvoRestaurants: ({ widgetCard: { data, type }, index, isInViewport }) => (
    <WidgetFrame>
      <NearbyRestaurantsWidget
        data={data?.restaurants ?? []}
        header={data?.header}
        showMore={data?.showMore ?? false}
        verticalPosition={index}
        widgetType={type}
        isInViewport={isInViewport}
      />
    </WidgetFrame>
  ),
  FervolaOffersInfo: ({ widgetCard: { data }, index, isInViewport }) => (
    <WidgetFrame>
      <View style={styles.offers}>
        <Text variant="header_H5" accessibilityRole="header">
          {data?.title}
        </Text>
        {!!data?.subTitle && (
          <Text variant="body_B2_Med" numberOfLines={1} allowParser parserDictionary={OFFER_TAGS}>
            {data.subTitle}
          </Text>
        )}
        <AdditionalOffersCarousel
          widgetData={data?.offers?.customerOffers}
          showOfferDetails={showOfferDetails}
          cardType={OfferTypes.customerOffers}
          sourceScreen={FV_HOME}
          verticalPosition={index}
          isPaused={!isInViewport}
        />
      </View>
    </WidgetFrame>
  ),
  PaybillAction: ({ widgetCard: { data }, index }) => (
    <WidgetFrame>
      <PayBillActionWidget data={data} verticalPosition={index} />
    </WidgetFrame>
  ),
  GridWidget_VurodInfoLayoutCard: ({ widgetCard: { data }, index }) => (
    <LottieViewer data={data} verticalPosition={index} sourceScreen={FV_HOME} />
  ),
  GridWidget_ImageInfoLayoutCard: ({ widgetCard: { data }, index, isInViewport, journeyId }) => (
    <View style={!data?.layoutStyle?.imageContainerStyle?.backgroundColor && styles.white}>
      <ImageLayoutWidget
        sourceScreen={FV_HOME}
        widgetVerticalPos={index}
        data={data}
        isInViewport={isInViewport}
        journeyId={journeyId}
        showLoader={index + 1 > DISABLE_SECONDARY_SHIMMER_HOME_WIDGET_COUNT}
      />
    </View>
  ),
  GridWidget_MxNFlipTextCardInfo: ({ widgetCard: { data }, index }) =>
    data?.info && <MxNFlipTextCard data={data.info} verticalPosition={index} />,
  UlmarSavingsWidget: ({ widgetCard: { data }, index }) => (
    <UlmarSavingsCard data={data} verticalPosition={index} />
  ),
  GridWidget_FeaturedFervolaRestaurants: ({ widgetCard: { data }, index, isInViewport }) => (
    <WidgetFrame>
      <FeaturedRestaurantWidget
        data={data}
        isInViewport={isInViewport}
        verticalPosition={index}
        sourceScreen={FV_HOME}
      />
    </WidgetFrame>
  ),
  StackedWidget: ({ widgetCard: { data, type }, index }) => (
    <StackedWidget data={data} widgetType={type} verticalPosition={index} sourceScreen={FV_HOME} />
  ),
  DealsInfo: ({ widgetCard: { data } }) => (
    <DealsInfoWidget data={data} isGreyShadow sourceScreen={AppRoutes.HomeScreens.HomeMain} />
  ),
};

/** Draws one row of the home; nothing for a kind that this version doesn't know. */
export const HomeWidgetRenderer = memo(function HomeWidgetRenderer(props: HomeRowProps) {
  const render = RENDERERS[props.widgetCard.__typename] as ((row: HomeRowProps) => ReactNode) | undefined;
  return render?.(props) ?? null;
});

const OFFER_TAGS = {
  cb: { tag: Text, props: { variant: 'tagText', color: 'positive', style: { lineHeight: 20 } } },
  default: { tag: Text, props: { variant: 'body_B2_Med' } },
};

const styles = StyleSheet.create({
  frame: { backgroundColor: COLORS.light.background_Primary },
  white: { backgroundColor: COLORS.custom.white },
  heading: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 10 },
  offers: { paddingVertical: 20, paddingLeft: 16 },
});
