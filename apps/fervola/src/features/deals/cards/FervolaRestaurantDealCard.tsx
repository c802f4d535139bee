import { ActivityIndicator } from '@fervola/components/ActivityIndicator';
import { BookingInfoSection } from '@fervola/components/BookingInfoSection';
import { LoadingPopup } from '@fervola/components/LoadingPopup';
import { type BookingCta, OfferInfoSection } from '@fervola/components/OfferInfoSection';
import { COLORS } from '@fervola/design/theme/colors';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { LINKING_URL } from '@fervola/shell/constants';
import { parseUrl } from '@fervola/shell/deeplinks';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { showToast } from '@fervola/shell/toast';
import { useIsRead } from '@platform/useIsRead';
import { type ComponentProps, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BookingDealCard } from './BookingDealCard';
import type { PrepaidDeal } from './logic/prepaidDeal';
import { useRedeemDeal } from './useRedeemDeal';

type Props = Pick<
  ComponentProps<typeof BookingInfoSection>,
  'bookingStatus' | 'bookingStatusStyle' | 'restaurantInfo' | 'dealCategory'
> & {
  actionCta?: readonly (BookingCta | null)[] | null;
  validityText?: string | null;
  itemDeals?: readonly ((PrepaidDeal & { id?: string | null }) | null)[] | null;
  orderId?: string;
  isAddFooterVisible?: boolean;
  /** Added to every link that the card follows. */
  source?: string;
  /** Asks the server for the booking again. */
  refresh?: () => void;
  customContainerStyle?: StyleProp<ViewStyle>;
};

const { BOOKING_SUCCESS } = LOG_SCREEN_NAME;

/** A booking of vouchers, which the diner redeems all at once at the restaurant. */
export function FervolaRestaurantDealCard({
  bookingStatus,
  bookingStatusStyle,
  restaurantInfo,
  dealCategory,
  actionCta,
  validityText,
  itemDeals,
  orderId,
  isAddFooterVisible,
  source,
  refresh,
  customContainerStyle,
}: Props) {
  const texts = useUpdatedLocalization('PAYMENT.PREPAID-DEALS');
  const [isAsking, setIsAsking] = useState(false);
  const isRead = useIsRead(isAsking);
  const { redeem, isRedeeming } = useRedeemDeal({
    orderId,
    restaurantName: restaurantInfo?.name,
    source,
    onEnd: stopAsking,
    refresh,
  });

  function stopAsking() {
    setIsAsking(false);
    logClickEvent(EVENTS.BOOKING_POPUP_NOT_NOW, { screen: BOOKING_SUCCESS });
  }

  function followAction(index: number) {
    const link = actionCta?.[index]?.link ?? '';
    const { screenName, queryParams } = parseUrl(link);
    if (screenName !== 'redeem') {
      const target = link.includes('dailer-app') ? LINKING_URL.tel + link.split('=').at(-1) : link;
      handleNavigation(target, undefined, undefined, false, { source });
      return;
    }
    const canRedeem = queryParams.canAvail === 'true';
    const toast = canRedeem ? 'success' : texts.redeem_fail_message;
    const context = convertJsonToString({ sourcePage: source, bookingId: orderId, toast });
    logClickEvent(EVENTS.REDEEM_CLICK, { screen: BOOKING_SUCCESS, context });
    if (canRedeem) setIsAsking(true);
    else showToast(texts.redeem_fail_message);
  }

  return (
    <View style={customContainerStyle}>
      {isAsking && !isRedeeming && (
        <LoadingPopup
          isVisible
          noHeaderIcon
          errorText={texts.redeem_deal_popup_title}
          errorTextVariant="header_H4"
          errorTextColour="text_Highest_Emphasis"
          title={texts.redeem_deal_popup_description}
          dealCategory={dealCategory}
          actions={[
            { text: 'Not now', variant: 'secondary', handleClick: stopAsking },
            { text: 'Yes, redeem', variant: 'primary', handleClick: () => isRead() && redeem() },
          ]}
        />
      )}
      {isRedeeming && <ActivityIndicator isFullScreen size="large" />}
      <BookingInfoSection
        testID="booking-info-section"
        bookingStatus={bookingStatus}
        bookingStatusStyle={bookingStatusStyle}
        restaurantInfo={restaurantInfo}
        dealCategory={dealCategory}
      />
      {!!(bookingStatus || restaurantInfo) && <View style={styles.divider} />}
      {itemDeals?.map(
        (deal, index) =>
          deal && (
            <BookingDealCard
              key={deal.id ?? index}
              data={deal}
              isAddFooterVisible={isAddFooterVisible}
              customStyle={index > 0 && styles.next}
              moreDetailChipStyle={styles.chip}
            />
          ),
      )}
      <OfferInfoSection
        testID="offer-info-section"
        actionCta={actionCta}
        validityText={validityText}
        handlePrimaryButtonPress={() => followAction(0)}
        handleSecondaryButtonPress={() => followAction(1)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  divider: { width: '92%', height: 1, alignSelf: 'center', backgroundColor: COLORS.light.border_Tertiary },
  next: { marginTop: 20 },
  chip: { marginBottom: 10 },
});
