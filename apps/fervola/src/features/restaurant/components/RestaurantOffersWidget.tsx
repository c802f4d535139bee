import { useReactiveVar } from '@apollo/client/react';
import { AdditionalOffersCarousel } from '@fervola/components/AdditionalOffersCarousel';
import { OfferCardSeparator } from '@fervola/components/OfferCardSeparator';
import { type Offer, showOfferDetails } from '@fervola/components/showOfferDetails';
import { Text } from '@fervola/design/text/Text';
import { ExtraBenefitOfferCard } from '@fervola/features/payment/ExtraBenefitOfferCard';
import { VendorOfferCard } from '@fervola/features/payment/VendorOfferCard';
import { proxyConfigVariable } from '@fervola/graphql/clientState';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { GenericOfferTypes, type OfferType, OfferTypes } from '@fervola/shell/enumerations';
import { type ComponentProps, Fragment, type ReactElement, useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { PageWidgetOf } from '../logic/restaurantPage';
import { OfferSlider } from './OfferSlider';
import { SectionDivider } from './SectionDivider';
import { SectionTitle } from './SectionTitle';

type Widget = PageWidgetOf<'FervolaOffersInfo'>;
type Offers = NonNullable<Widget['data']>;
type Props = { data: Widget; restaurantId?: string };

const { RESTAURANT_DETAIL } = LOG_SCREEN_NAME;
const { vendorOffer, customerOffers } = OfferTypes;
const KINDS = Object.values(OfferTypes);
const { carouselOffers, gradientOffer } = GenericOfferTypes;

/** Opens the pressed card's details, with the heading of its kind. */
const openAs = (cardType: OfferType) => (offer: Offer, onClose?: () => void) =>
  showOfferDetails({ ...offer, cardType }, onClose);
const openByCoupon = (offer: Offer, onClose?: () => void) =>
  openAs(offer.coupon?.code ? customerOffers : vendorOffer)(offer, onClose);

/** All discounts on a bill here, side by side. */
export function RestaurantOffersWidget({ data: { data }, restaurantId }: Props) {
  const isMoving = useReactiveVar(proxyConfigVariable)?.offersAutoScroll ?? true;
  const cards = useMemo(
    () => (data ? offerCards(data, restaurantId, isMoving) : []),
    [data, restaurantId, isMoving],
  );

  return (
    <View style={styles.section}>
      <SectionTitle style={styles.heading}>{data?.title}</SectionTitle>
      {!!data?.subTitle && (
        <Text variant="body_B2_Reg" color="text_Med_Emphasis" style={styles.heading}>
          {data.subTitle}
        </Text>
      )}
      <ScrollView
        horizontal
        nestedScrollEnabled
        // A single carousel fills the row, so only the carousel scrolls.
        scrollEnabled={cards.length > 1}
        showsHorizontalScrollIndicator={false}
        style={styles.row}
        contentContainerStyle={styles.cards}
      >
        {cards.map((card, index) => (
          <Fragment key={card.key}>
            {index > 0 && <OfferCardSeparator />}
            {card}
          </Fragment>
        ))}
      </ScrollView>
      {data?.showDivider && (
        <View style={styles.divider}>
          <SectionDivider />
        </View>
      )}
    </View>
  );
}

function offerCards(data: Offers, restaurantId: string | undefined, isMoving: boolean): ReactElement[] {
  const entries = data.offersV2?.filter(entry => entry !== null) ?? [];
  return entries.length
    ? listedOffers(data, entries, restaurantId)
    : namedOffers(data, restaurantId, isMoving);
}

type Entry = NonNullable<NonNullable<Offers['offersV2']>[number]>;

function listedOffers(data: Offers, entries: Entry[], restaurantId?: string) {
  const isCardBig = entries.length === 2;
  return entries.map(({ type, autoScroll, data: content }, index) => {
    const common = {
      key: `${type}${index}`,
      showOfferDetails: openByCoupon,
      isCardBig,
      restaurantId,
      showMargin: index === entries.length - 1,
    };
    if (type === carouselOffers) {
      const coupons = {
        ...common,
        widgetData: content?.items,
        headerTitle: content?.items?.[0]?.header?.title,
        offersAutoScroll: autoScroll,
      };
      return entries.length === 1 ? wideCarousel(coupons) : couponSlider(coupons, data);
    }
    const { key, ...card } = { ...common, ...content?.item, index };
    return type === gradientOffer ? (
      <ExtraBenefitOfferCard key={key} {...card} />
    ) : (
      <VendorOfferCard key={key} {...card} />
    );
  });
}

function namedOffers({ offers, ...data }: Offers, restaurantId: string | undefined, isMoving: boolean) {
  const present = KINDS.filter(kind => offers?.[kind]);
  const isCardBig = present.length === 2;
  return present.map((kind, index) => {
    const common = { key: kind, showOfferDetails: openAs(kind), isCardBig, restaurantId };
    if (kind === customerOffers) {
      const coupons = { ...common, widgetData: offers?.[kind], offersAutoScroll: isMoving };
      return present.length === 1 ? wideCarousel(coupons) : couponSlider(coupons, data);
    }
    const { key, ...card } = { ...common, index };
    return kind === vendorOffer ? (
      <VendorOfferCard key={key} {...offers?.[kind]} {...card} />
    ) : (
      <ExtraBenefitOfferCard key={key} {...offers?.[kind]} {...card} />
    );
  });
}

type Coupons = ComponentProps<typeof OfferSlider> & { key: string };

const couponSlider = (
  { key, ...rest }: Coupons,
  { customerOfferHeader }: Pick<Offers, 'customerOfferHeader'>,
) => <OfferSlider key={key} {...rest} headerData={customerOfferHeader} />;

const wideCarousel = ({ key, widgetData, ...rest }: Coupons) => (
  <AdditionalOffersCarousel
    key={key}
    widgetData={widgetData}
    showOfferDetails={rest.showOfferDetails}
    restaurantId={rest.restaurantId}
    offersAutoScroll={rest.offersAutoScroll}
    sourceScreen={RESTAURANT_DETAIL}
  />
);

const styles = StyleSheet.create({
  section: { paddingTop: 24 },
  heading: { marginHorizontal: 16 },
  row: { marginTop: 16 },
  cards: { alignItems: 'center', paddingHorizontal: 16 },
  divider: { marginHorizontal: '5%', marginTop: -10 },
});
