import { WidgetHeader } from '@fervola/components/WidgetHeader';
import { GradientVariant, LinearGradient } from '@fervola/design/LinearGradient';
import { COLORS } from '@fervola/design/theme/colors';
import { getDealCategoryFromDeepLink, getOrderIDFromDeepLink } from '@fervola/design/utilities/bookingLink';
import { BookingCardDetail } from '@fervola/features/bookings/BookingCardDetail';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { DEAL_DETAILS_DEEPLINK } from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { getVariant } from '@fervola/shell/utilities/getVariant';
import { useOnMount } from '@platform/useOnMount';
import { type ComponentProps, memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

type Booking = Omit<ComponentProps<typeof BookingCardDetail>, 'customStyle' | 'sourceScreen'> & {
  backgroundGradient?: { startColorHexcode?: string | null; endColorHexcode?: string | null } | null;
};

type Props = {
  data?: {
    header?: {
      title?: string | null;
      subtitle?: string | null;
      action?: { text?: string | null; link?: string | null } | null;
      headerStyling?: {
        titleStyle?: unknown;
        titleFontName?: string | null;
        showSeparator?: boolean | null;
      } | null;
    } | null;
    bookedDealList?: readonly (Booking | null)[] | null;
  } | null;
  sourceScreen?: string;
  isGreyShadow?: boolean;
  customStyle?: StyleProp<ViewStyle>;
  /** The restaurant whose page shows the widget, for a booking that doesn't name its own. */
  restaurantDetail?: {
    restaurant_name?: string;
    restaurant_locality?: string;
    restaurant_city?: string;
  };
};

const { background_Primary, background_Secondary } = COLORS.light;

/** The diner's next booking, and the way to all of them. */
export const DealsInfoWidget = memo(function DealsInfoWidget({
  data,
  sourceScreen,
  isGreyShadow,
  customStyle,
  restaurantDetail,
}: Props) {
  const booking = data?.bookedDealList?.[0];
  const { title, subtitle, action, headerStyling } = data?.header ?? {};
  const dealCategory = booking?.dealCategory || getDealCategoryFromDeepLink(action?.link ?? '');

  useOnMount(() => {
    if (!booking) return;
    const orderId = getOrderIDFromDeepLink(booking.actionCta?.[0]?.link, DEAL_DETAILS_DEEPLINK);
    const dealTitle = booking.offerLogo?.text ?? undefined;
    const context = convertJsonToString({ dealTitle, orderId, dealCategory });
    logImpression(EVENTS.MY_BOOKINGS, { screen: sourceScreen, context });
  });

  if (!booking) return null;

  function openAll() {
    handleNavigation(action?.link);
    const context = convertJsonToString({ ctaText: action?.text, ctaLink: action?.link, dealCategory });
    logClickEvent(EVENTS.MY_BOOKINGS_VIEW_ALL_CLICK, { screen: sourceScreen, context });
  }

  const {
    restaurant_name: name,
    restaurant_locality: locality,
    restaurant_city: city,
  } = restaurantDetail ?? {};
  const start = booking.backgroundGradient?.startColorHexcode || background_Primary;
  const end = booking.backgroundGradient?.endColorHexcode || background_Secondary;
  return (
    <View style={[styles.widget, customStyle]}>
      <WidgetHeader
        testID="restaurantNearWidgetId"
        title={title}
        subtitle={subtitle}
        titleTextVariant={getVariant(headerStyling?.titleFontName, 'header_H5')}
        titleTextStyle={[styles.title, headerStyling?.titleStyle as StyleProp<TextStyle>]}
        subtitleTextVariant="body_B2_Med"
        showMore={!!action?.text}
        ctaText={action?.text}
        onCtaPressed={openAll}
        showSeparator={headerStyling?.showSeparator}
      />
      <LinearGradient colors={[start, end, end, end, end, start]} gradientType={GradientVariant.vertical}>
        <BookingCardDetail
          {...booking}
          restaurantInfo={booking.restaurantInfo ?? { name, locality, city }}
          dealCategory={dealCategory}
          sourceScreen={sourceScreen}
          event={EVENTS.MY_BOOKINGS}
          customStyle={styles.card}
        />
      </LinearGradient>
      {isGreyShadow && <View style={[styles.shadow, { backgroundColor: start }]} />}
    </View>
  );
});

const styles = StyleSheet.create({
  widget: { marginBottom: 2 },
  title: { marginRight: 3, marginBottom: 0 },
  card: { marginVertical: 0 },
  shadow: { width: '100%', height: 30, marginBottom: -1 },
});
