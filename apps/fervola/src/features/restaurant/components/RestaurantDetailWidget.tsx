import { TextBannerWidget } from '@fervola/components/TextBannerWidget';
import { LinearGradient } from '@fervola/design/LinearGradient';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { COLORS } from '@fervola/design/theme/colors';
import { BookingCardDetail } from '@fervola/features/bookings/BookingCardDetail';
import { ImageLayoutWidget } from '@fervola/features/home/ImageLayoutWidget';
import type { RdpBaseQuery } from '@fervola/graphql/generated/rdpBase';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { EVENTS } from '@fervola/shell/analytics/events';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PageRestaurant, PageWidget, PageWidgetOf, RestaurantPage } from '../logic/restaurantPage';
import { RestaurantShortInfoCard } from '../RestaurantShortInfoCard';
import { ChefRecommendations } from './ChefRecommendations';
import { MenuMediaSection } from './MenuMediaSection';
import { RestaurantHighlightsSection } from './RestaurantHighlightsSection';
import { RestaurantMediaCard } from './RestaurantMediaCard';
import { RestaurantOffersWidget } from './RestaurantOffersWidget';
import { SimilarRestaurantsWidget } from './SimilarRestaurantsWidget';
import { TicketListingWidget } from './TicketListingWidget';
import { TimingLocationSection } from './TimingLocationSection';

type Props<Widget = PageWidget> = {
  widgetCard: Widget;
  restaurantId: string;
  index: number;
  handleCta: (link?: string | null) => void;
  restaurantInfo?: PageRestaurant;
  rdpData?: RdpBaseQuery;
  gallery360view?: RestaurantPage['durezoz'];
  /** The page's top has been scrolled out of sight. */
  isScrolledAway: boolean;
};
type Renderers = {
  [Type in PageWidget['__typename']]: (props: Props<PageWidgetOf<Type>>) => ReactNode;
};

const Tickets = ({
  widgetCard,
  index,
  ...rest
}: Props<PageWidgetOf<'TicketListingInfo' | 'TicketDetailInfo'>>) => (
  <TicketListingWidget {...rest} data={widgetCard} verticalPosition={index} />
);

const RENDERERS: Renderers = {
  MediaCard: ({ widgetCard, gallery360view, restaurantId, isScrolledAway }) => (
    <RestaurantMediaCard
      data={widgetCard}
      gallery360view={gallery360view}
      restaurantId={restaurantId}
      isPaused={isScrolledAway}
    />
  ),
  MervanYelvoRestaurantShortInfo: ({ widgetCard, restaurantId }) => (
    <RestaurantShortInfoCard data={widgetCard} restaurantId={restaurantId} />
  ),
  DealsInfo: ({ widgetCard: { data }, restaurantInfo }) => (
    <View style={styles.booking}>
      <LinearGradient colors={BAND}>
        <BookingCardDetail
          {...data?.bookedDealList?.[0]}
          ticketCtx={data?.bookedDealList?.[0]?.ticketCtx ?? {}}
          restaurantInfo={restaurantInfo}
          sourceScreen={AppRoutes.DetailScreens.Details}
          event={EVENTS.MY_BOOKINGS}
          showRestInfo={false}
          customStyle={styles.bookingCard}
        />
      </LinearGradient>
    </View>
  ),
  FervolaOffersInfo: ({ widgetCard, restaurantId }) => (
    <RestaurantOffersWidget data={widgetCard} restaurantId={restaurantId} />
  ),
  MenuMedia: ({ widgetCard, restaurantId }) => (
    <MenuMediaSection menuSectionData={widgetCard} restaurantId={restaurantId} />
  ),
  TextChart: ({ widgetCard }) => <ChefRecommendations data={widgetCard} />,
  TimingLocationMenuDetail: ({ widgetCard, restaurantId }) => (
    <TimingLocationSection locatiomTimingData={widgetCard} restaurantId={restaurantId} />
  ),
  RestaurantHighlights: ({ widgetCard }) => <RestaurantHighlightsSection highlightData={widgetCard} />,
  GridWidget_SimilarMervanYelvoRestaurants: ({ widgetCard, restaurantId }) => (
    <SimilarRestaurantsWidget data={widgetCard} restaurantId={restaurantId} />
  ),
  TextBanner: ({
    widgetCard: { text, backgroundGradient, borderColour, iconStyle, action, iconUrl, bgColour },
  }) => (
    <TextBannerWidget
      text={text}
      backgroundGradient={backgroundGradient}
      borderColor={borderColour}
      iconStyle={iconStyle}
      cta={action}
      iconUrl={formatCloudinaryUrl(iconUrl)}
      bgColor={bgColour}
    />
  ),
  TicketListingInfo: Tickets,
  TicketDetailInfo: Tickets,
  GridWidget_ImageInfoLayoutCard: ({ widgetCard: { data }, index, restaurantId }) => (
    <ImageLayoutWidget
      sourceScreen={LOG_SCREEN_NAME.RESTAURANT_DETAIL}
      widgetVerticalPos={index}
      data={data}
      showLoader={false}
      useContainerStyle
      restaurantId={restaurantId}
      containerStyles={styles.layout}
      singleImageCustomStyle={styles.singleImage}
    />
  ),
};

/** Draws one part of the restaurant's page; nothing for a kind that this version doesn't know. */
export function RestaurantDetailWidget(props: Props) {
  const render = RENDERERS[props.widgetCard.__typename] as ((row: Props) => ReactNode) | undefined;
  return render?.(props) ?? null;
}

const { background_Primary, background_Secondary } = COLORS.light;
const BAND = [
  background_Primary,
  background_Secondary,
  background_Secondary,
  background_Secondary,
  background_Secondary,
  background_Primary,
];

const styles = StyleSheet.create({
  booking: { marginBottom: 2, backgroundColor: background_Secondary },
  bookingCard: { marginBottom: 0 },
  layout: { marginVertical: 16 },
  singleImage: { marginHorizontal: 7, alignSelf: 'flex-start' },
});
