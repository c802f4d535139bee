import { CardBackground } from '@fervola/components/CardBackground';
import { TextBannerV2 } from '@fervola/components/TextBannerV2';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { BookingCardDetail } from '@fervola/features/bookings/BookingCardDetail';
import { BillDetailsCard } from '@fervola/features/payment/BillDetailsCard';
import type { DealCart } from '@fervola/features/payment/data/Cart';
import type { usePaymentCart } from '@fervola/features/payment/data/usePaymentCart';
import { EVENTS } from '@fervola/shell/analytics/events';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { DEFAULT_WIDTH, DealCategory, WINDOW_WIDTH } from '@fervola/shell/constants';
import { getBookingReviewScreenName, getDealCategoryScreenName } from '@fervola/shell/deals/analyticsNames';
import { STRING_LABELS } from '@fervola/shell/stringLabels';
import { Picture } from '@platform/Picture';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { DealNoteWidget } from '../cards/DealNoteWidget';
import { FervolaRestaurantDealCard } from '../cards/FervolaRestaurantDealCard';
import { YelvoPlanAppliedWidget } from '../cards/YelvoPlanAppliedWidget';
import { DealCartCouponSection } from './DealCartCouponSection';

export type DealWidget = NonNullable<NonNullable<DealCart['cartWidget']>[number]>;

type Props = Pick<
  ComponentProps<typeof DealCartCouponSection>,
  'goToApplyCouponScreen' | 'removeCoupon' | 'isApplyCouponAnimated'
> & {
  widgetCard: DealWidget;
  restaurantID: string;
  cartRestaurant: ReturnType<typeof usePaymentCart>['cartRestaurant'];
  dealId?: string;
  dealCategory?: string;
  totalBillAmount: string;
};

const { DEAL_CART, DEALSELECTION, BOOKED_DEAL_DETAIL } = LOG_SCREEN_NAME;

/** One part of what the server shows of a deal about to be bought. */
export function DealCartWidget({ widgetCard, restaurantID, dealCategory, ...props }: Props) {
  switch (widgetCard.__typename) {
    case 'DealsInfo': {
      const booking = widgetCard.data?.bookedDealList?.[0];
      const { restaurant_name, restaurant_locality, restaurant_city } = props.cartRestaurant ?? {};
      const restaurantInfo = booking?.restaurantInfo ?? {
        name: restaurant_name,
        locality: restaurant_locality,
        city: restaurant_city,
      };
      return (
        <BookingCardDetail
          {...booking}
          restaurantInfo={restaurantInfo}
          ticketCtx={booking?.ticketCtx ?? {}}
          dealCategory={dealCategory}
          sourceScreen={DEAL_CART}
          event={EVENTS.MY_BOOKINGS}
        />
      );
    }
    case 'TextBannerV2': {
      const context = {
        restaurant_id: restaurantID,
        billAmount: props.totalBillAmount,
        source: dealCategory === DealCategory.PrimeSlot ? 'peak-time-access' : '',
        dealId: props.dealId,
      };
      return (
        <TextBannerV2
          data={widgetCard.data as ComponentProps<typeof TextBannerV2>['data']}
          context={context}
        />
      );
    }
    case 'FervolaRestaurantDeal':
      return <Vouchers data={widgetCard.data} />;
    case 'DiscountWidget':
      return (
        <DealCartCouponSection
          widgetCard={widgetCard}
          sourceScreen={getDealCategoryScreenName(dealCategory)}
          customStyle={styles.part}
          {...props}
        />
      );
    case 'DealNote':
      return (
        <DealNoteWidget
          data={widgetCard.data}
          sourceScreen={DEALSELECTION}
          sourceScreenForEvent={getBookingReviewScreenName(dealCategory)}
          objectName="booking-details"
          restaurantId={restaurantID}
          dealCategory={dealCategory}
        />
      );
    case 'BillDetailWidget':
      return (
        <BillDetailsCard
          screenName={BOOKED_DEAL_DETAIL}
          payHeading={STRING_LABELS.PAYMENT_BILL_TO_PAY}
          billEntries={widgetCard.data?.billEntries}
          containerStyle={styles.part}
        />
      );
    case 'YelvoPlanAddedWidget':
      return widgetCard.data && <YelvoPlanAppliedWidget data={widgetCard.data} />;
    default:
      return null;
  }
}

type VoucherData = Extract<DealWidget, { __typename: 'FervolaRestaurantDeal' }>['data'];

function Vouchers({ data }: { data: VoucherData }) {
  const { details, expiryIcon, expiryText, dealRedeemText, howToRedeemImageId } = data ?? {};
  const card = (
    <FervolaRestaurantDealCard
      {...details}
      actionCta={details?.cta}
      validityText={details?.validity}
      isAddFooterVisible={false}
    />
  );
  if (!expiryIcon && !howToRedeemImageId) return card;

  const howTo = expiryIcon ? (
    <View style={styles.wide}>
      <View style={styles.expiry}>
        <Picture source={{ uri: formatCloudinaryUrl(expiryIcon, 10) }} style={styles.icon} />
        <Text variant="body_B3_Reg" style={styles.shrinking}>
          {expiryText}
        </Text>
      </View>
      {!!dealRedeemText && (
        <View style={styles.redeem}>
          <Text variant="body_B3_Med" textAlign="center">
            {dealRedeemText}
          </Text>
        </View>
      )}
    </View>
  ) : (
    <Picture source={{ uri: formatCloudinaryUrl(howToRedeemImageId, HOW_TO_WIDTH) }} style={styles.howTo} />
  );
  return <CardBackground upperComponent={card} lowerComponent={howTo} />;
}

const HOW_TO_WIDTH = WINDOW_WIDTH - 50;
const ROUND_BELOW = { borderBottomLeftRadius: 20, borderBottomRightRadius: 20 };

const styles = StyleSheet.create({
  part: { width: DEFAULT_WIDTH, alignSelf: 'center', marginVertical: 12 },
  wide: { width: '100%' },
  expiry: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    padding: 12,
  },
  icon: { width: 16, height: 16 },
  shrinking: { flexShrink: 1 },
  redeem: { ...ROUND_BELOW, padding: 10, backgroundColor: COLORS.custom.shadow_grey },
  howTo: { ...ROUND_BELOW, width: HOW_TO_WIDTH, height: 200 },
});
