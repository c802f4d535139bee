import { CardBackground } from '@fervola/components/CardBackground';
import { ImageHeader } from '@fervola/components/ImageHeader';
import { TextBannerV2 } from '@fervola/components/TextBannerV2';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageAutoScale } from '@fervola/design/media/ImageAutoScale';
import { COLORS } from '@fervola/design/theme/colors';
import { DealNoteWidget } from '@fervola/features/deals/cards/DealNoteWidget';
import { FervolaRestaurantDealCard } from '@fervola/features/deals/cards/FervolaRestaurantDealCard';
import { BillDetailsCard } from '@fervola/features/payment/BillDetailsCard';
import { SuccessBanner } from '@fervola/features/payment/SuccessBanner';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { DEFAULT_WIDTH, DealCategory, WINDOW_WIDTH } from '@fervola/shell/constants';
import { getBookinSuccessObjectName, getBookinSuccessScreenName } from '@fervola/shell/deals/analyticsNames';
import { isPrePaid } from '@fervola/shell/deals/categories';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { Picture } from '@platform/Picture';
import type { ComponentProps } from 'react';
import { type ImageStyle, Pressable, type StyleProp, StyleSheet, View } from 'react-native';
import { BookingCardDetail } from '../BookingCardDetail';
import { DealBillDetail } from '../DealBillDetail';
import type { BookedWidget, BookedWidgetData } from '../logic/bookedDeal';
import { TicketInfo } from '../TicketInfo';
import { BookedDealActionItem } from './BookedDealActionItem';
import { CancelBookingBanner } from './CancelBookingBanner';
import { TicketHeaderText } from './TicketHeaderText';

type Page = { orderId?: string; dealCategory: string };
type Props = Page & {
  widgetCard: BookedWidget | null;
  isCancelling: boolean;
  /** Cancels the booking. */
  handlePress: () => void;
  /** Asks the server for the booking again. */
  refresh: () => void;
};

const { BookedDealDetail } = AppRoutes.BookedDealScreens;

/** One part of a booking's page, as the server orders them. */
export function BookedDealWidget({ widgetCard, isCancelling, handlePress, refresh, ...page }: Props) {
  const { dealCategory } = page;
  const screenName = getBookinSuccessScreenName(dealCategory);
  switch (widgetCard?.__typename) {
    case 'GridWidget_ImageInfoLayoutCard': {
      const imageId = widgetCard.data?.data?.[0]?.imageId;
      return imageId ? <ImageHeader imageId={imageId} containerStyle={styles.header} /> : null;
    }
    case 'TextBannerV2':
      return <TextBannerV2 data={widgetCard.data as ComponentProps<typeof TextBannerV2>['data']} />;
    case 'DealBookedSuccessBanner':
      return <Success data={widgetCard.data} />;
    case 'TicketHeaderInfo': {
      const { header, headerText, imageId } = widgetCard.data ?? {};
      return imageId ? (
        <TicketInfo
          widgetCard={widgetCard}
          viewDetails={dealCategory !== DealCategory.Events_Post_Payment}
          sourceScreen={screenName}
          {...page}
        />
      ) : (
        <TicketHeaderText {...headerText} header={header} dealCategory={dealCategory} />
      );
    }
    case 'FervolaRestaurantDeal':
      return <BookedVouchers data={widgetCard.data} orderId={page.orderId} refresh={refresh} />;
    case 'DealsInfo':
      return <BookedCard data={widgetCard.data} {...page} />;
    case 'ActionItem':
      return <BookedDealActionItem dealData={widgetCard.data} {...page} />;
    case 'BillDetails':
      return <PaidBill data={widgetCard.data} />;
    case 'DealBillDetails':
      return <DealBillDetail {...widgetCard.data} containerStyle={styles.dealBill} />;
    case 'DealsTextBanner':
      return (
        <CancelBookingBanner
          data={widgetCard.data}
          isCancelling={isCancelling}
          handleCancelPress={handlePress}
          {...page}
        />
      );
    case 'DealNote':
      return (
        <>
          <View style={styles.noteRule} />
          <View style={styles.note}>
            <DealNoteWidget
              data={widgetCard.data}
              sourceScreen={BookedDealDetail}
              sourceScreenForEvent={screenName}
              objectName={getBookinSuccessObjectName(dealCategory)}
              orderId={page.orderId}
            />
          </View>
        </>
      );
    default:
      return null;
  }
}

function Success({ data }: { data?: BookedWidgetData<'DealBookedSuccessBanner'> | null }) {
  const { backgroundUrl, logoUrl, dealPurchaseStatus, titleText, subtext, cta } = data ?? {};
  if (data?.showBenefitBanner && backgroundUrl) {
    return (
      <Pressable
        disabled={!cta?.link}
        accessibilityRole={cta?.link ? 'link' : undefined}
        onPress={() => handleNavigation(cta?.link)}
      >
        <ImageAutoScale
          source={{ uri: formatCloudinaryUrl(backgroundUrl, 320) }}
          width={320}
          style={data.benefitBannerStyle as StyleProp<ImageStyle>}
        />
      </Pressable>
    );
  }
  return (
    <SuccessBanner
      background_image={backgroundUrl}
      tolq_logo={logoUrl}
      dealStatus={dealPurchaseStatus}
      titleText={titleText}
      subtitle={subtext}
      subtitleCta={cta?.link}
      sourceScreen={BookedDealDetail}
      customImageBgStyle={styles.successImage}
      customChildNodeStyle={styles.successWords}
    />
  );
}

function BookedCard({ data, orderId, dealCategory }: Page & { data?: BookedWidgetData<'DealsInfo'> | null }) {
  const booking = data?.bookedDealList?.[0];
  if (!booking?.bookingStatus) return null;
  const { ctaLink: _own, ...shown } = booking;
  const howTo = data?.howToRedemImageId;
  const card = (
    <BookingCardDetail
      {...shown}
      dealCategory={dealCategory}
      orderId={orderId}
      sourceScreen={getBookinSuccessScreenName(dealCategory)}
      event={[getBookinSuccessObjectName(dealCategory)]}
      subheadingColor={howTo ? booking.subheadingColor : undefined}
      isSideSegmentVisible={!howTo}
    />
  );
  return (
    <View style={booking.dealCategory !== DealCategory.PrimeSlot && styles.raised}>
      {howTo ? <CardBackground upperComponent={card} lowerComponent={<HowToRedeem image={howTo} />} /> : card}
    </View>
  );
}

type VouchersProps = Pick<Props, 'orderId' | 'refresh'> & {
  data?: BookedWidgetData<'FervolaRestaurantDeal'> | null;
};

function BookedVouchers({ data, orderId, refresh }: VouchersProps) {
  const { howToRedeemImageId: howTo, details } = data ?? {};
  const card = (
    <FervolaRestaurantDealCard
      {...details}
      actionCta={details?.cta}
      validityText={details?.validity}
      orderId={orderId}
      source={BookedDealDetail}
      refresh={refresh}
      isAddFooterVisible={false}
    />
  );
  if (!howTo) return <View style={styles.vouchers}>{card}</View>;
  const width = isPrePaid(details?.dealCategory) ? DEFAULT_WIDTH : undefined;
  return (
    <CardBackground upperComponent={card} lowerComponent={<HowToRedeem image={howTo} width={width} />} />
  );
}

const HowToRedeem = ({ image, width = WINDOW_WIDTH - 50 }: { image: string; width?: number }) => (
  <Picture source={{ uri: formatCloudinaryUrl(image, width) }} style={[styles.howTo, { width }]} />
);

function PaidBill({ data }: { data?: BookedWidgetData<'BillDetails'> | null }) {
  const { PAYMENT_BILL_TO_PAY } = useUpdatedLocalization('PAYMENT.PAYMENT-SUCCESS');
  return (
    <BillDetailsCard
      payHeading={PAYMENT_BILL_TO_PAY}
      screenName={BookedDealDetail}
      billEntries={data?.billEntries}
      containerStyle={styles.bill}
    />
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', marginTop: 50 },
  successImage: { height: 350 },
  successWords: { top: 60 },
  raised: { marginTop: -40 },
  howTo: { height: 200, borderBottomLeftRadius: 18, borderBottomRightRadius: 18 },
  bill: { marginTop: 32, marginHorizontal: 16 },
  dealBill: { marginTop: 40, marginHorizontal: 16 },
  vouchers: {
    marginHorizontal: 16,
    marginVertical: 20,
    borderRadius: 20,
    backgroundColor: COLORS.light.background_Primary,
  },
  note: { marginTop: 36 },
  noteRule: { height: 8, backgroundColor: COLORS.custom.fade_grey },
});
