import {
  ADTag,
  BillDivider,
  BillElement,
  CardBackground,
  CarouselIndicator,
  CarouselViewer,
  DotSlider,
  FervolaLiteModePopup,
  HeartComponent,
  OfferCallout,
  OfferCardSeparator,
  OfferHalfCard,
  PayBillCta,
  PaymentSuccessShortcut,
  TextBannerV2,
  TextBannerWidget,
  ToolTipHalfCard,
  WidgetHeader,
} from '@fervola/components';
import { Text } from '@fervola/design';
import { MediaCard } from '@fervola/design/media/MediaCard';
import { ApolloContextProvider } from '@fervola/graphql/ApolloContextProvider';
import { lastPaymentsDataVariable, proxyConfigVariable } from '@fervola/graphql/clientState';
import { OfferTypes } from '@fervola/shell/enumerations';
import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, View } from 'react-native';
import { Frame as FervolaFrame } from './fervola';
import type { GalleryEntry } from './GalleryEntry';

export const Frame = ({ children }: { children: ReactNode }) => (
  <ApolloContextProvider>
    <FervolaFrame>{children}</FervolaFrame>
  </ApolloContextProvider>
);

const TERMS = {
  title: 'Terms and conditions',
  texts: ['Valid on the total bill, taxes and service charge included', 'Once for each table', null],
};

const OfferCards = () => (
  <View style={{ gap: 24 }}>
    <OfferHalfCard
      type={OfferTypes.customerOffers}
      couponCode="FEAST150"
      logo="v1712000000/fervola/icons/offer.png"
      title="FLAT ₹150 off"
      description="With cards of all banks, on bills above ₹1,200"
      tnc={TERMS}
    />
    <View style={{ paddingTop: 20 }}>
      <OfferHalfCard
        type={OfferTypes.vendorOffer}
        headerData={{ title: 'At this\nrestaurant' }}
        title="Flat 20% off"
        tnc={TERMS}
      />
    </View>
  </View>
);

const Bill = () => (
  <View>
    <BillElement leftText="Bill amount" rightText="₹1,250" />
    <BillElement
      leftText="Restaurant discount"
      leftSubtext={{ text: 'Flat 20% off on the total bill' }}
      leftTextStyle={{ isUnderLine: true, isClickable: true }}
      rightText="-₹250"
      rightTextStyle={{ color: 'positive' }}
    />
    <BillDivider customStyle={{ marginVertical: 8 }} />
    <BillElement
      leftText="To pay, with a label that is much longer than its room"
      leftTextStyle={{ variant: 'body_B1_Bold', color: 'text_High_Emphasis' }}
      strikeThroughAmount="₹1,250"
      rightText="₹1,000"
    />
  </View>
);

const Headers = () => (
  <View style={{ marginHorizontal: -16 }}>
    <WidgetHeader title="Near you" titleTextVariant="header_H5" showSeparator showMore ctaText="See all" />
    <WidgetHeader title="Dine with friends" titleTextVariant="header_H5" subtitle="Tables for six and more" />
  </View>
);

const Joints = () => (
  <View style={{ gap: 16 }}>
    <View style={{ flexDirection: 'row', alignItems: 'center' }}>
      <View style={{ width: 80, height: 48, backgroundColor: '#eee' }} />
      <OfferCardSeparator />
      <View style={{ width: 80, height: 48, backgroundColor: '#eee' }} />
    </View>
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 6 }}>
      <OfferCallout iconUrl="v1712000000/fervola/icons/offer.png" calloutText="2 more offers at the table" />
    </View>
    <View style={{ paddingTop: 20 }}>
      <ToolTipHalfCard title="Convenience fee" message="Keeps the table held until you come." />
    </View>
  </View>
);

function Pagers() {
  const [index, setIndex] = useState(0);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Next page"
      onPress={() => setIndex((index + 1) % 12)}
      style={{ gap: 16, paddingVertical: 12 }}
    >
      <DotSlider dataLength={12} currentIndex={index} />
      <DotSlider dataLength={12} currentIndex={index} widgetType="topical_banner" />
      <CarouselIndicator dataLength={12} currentIndex={index} />
    </Pressable>
  );
}

function Hearts() {
  useEffect(() => {
    proxyConfigVariable({ isFavouriteEnabled: true });
  }, []);
  return (
    <View style={{ flexDirection: 'row', gap: 16 }}>
      {[false, true].map(isFavorite => (
        <View key={String(isFavorite)}>
          <MediaCard
            type="IMAGE"
            mediaUrl="v1712000000/fervola/rooms/neem-house.jpg"
            width={120}
            height={90}
          />
          <HeartComponent restaurantId={isFavorite ? '13' : '12'} isFavorite={isFavorite} />
          <ADTag
            label="Ad"
            position={{ x: 8, y: 30 }}
            containerStyle={{ backgroundColor: '#fff', paddingHorizontal: 4 }}
          />
        </View>
      ))}
    </View>
  );
}

const Ticket = () => (
  <CardBackground
    upperComponent={
      <Text variant="header_H5" style={{ padding: 16 }}>
        Four at Neem House
      </Text>
    }
    lowerComponent={
      <Text variant="body_B2_Reg" style={{ padding: 12 }}>
        Show this at the table
      </Text>
    }
  />
);

const PayButtons = () => (
  <View style={{ height: 330, marginHorizontal: -16 }}>
    <View style={{ height: 150 }}>
      <PayBillCta text="Proceed" subText="for 4 guests" proceedNoteText="Free until Friday, 6 pm" />
    </View>
    <View style={{ height: 150 }}>
      <PayBillCta
        text="Pay the bill, 20% off"
        primaryLogo="v1712000000/fervola/icons/pay-bill.png"
        metaInfo={{ ctaBgColor: '#FF5200', ctaTextColor: '#fff' }}
      />
    </View>
  </View>
);

const Banners = () => (
  <View style={{ marginHorizontal: -16 }}>
    <CarouselViewer
      data={['quarter-off', 'tasting-week', 'live-music'].map(id => ({
        id,
        imageId: `v1712000000/fervola/banners/${id}.jpg`,
        actionCta: '',
      }))}
      autoplay
      header={{ title: 'Tonight', flags: { showCarouselIndicator: true } }}
    />
    <TextBannerWidget
      text={{ title: 'Members save more', subtitle: 'See how', subtitleBgColor: '#FFF0CD' }}
      cta={{ link: 'dovezuzavozo://home' }}
      backgroundGradient={{ startColorHexcode: '#ECFFF7', endColorHexcode: '#B0EBD3' }}
    />
    <TextBannerWidget text={{ title: 'Kitchens close at 11 pm today.' }} borderColor="#E2E2E7" />
    <TextBannerV2
      data={{
        text: 'Please come <em>within 15 minutes</em> of your time.',
        textStyle: { shouldAllowParser: true, htmlDictionary: { variant: 'body_B2_Bold' } },
      }}
    />
  </View>
);

const Popup = () => (
  <FervolaLiteModePopup
    title={'Trying to pay your bill\nat the restaurant? '}
    description={"Looks like the network is poor.\nDon't worry! Use Fervola"}
    primaryCtaText="Yes, I want to Quick Pay"
    secondaryCtaText="No, just exploring"
  />
);

function Shortcut() {
  useEffect(() => {
    const payment = {
      orderId: '7',
      restaurantId: '12',
      restaurantName: 'Neem House',
      locality: 'Indiranagar',
    };
    lastPaymentsDataVariable({ ...payment, timestamp: Date.now(), webViewUrl: '' });
    return () => {
      lastPaymentsDataVariable(undefined);
    };
  }, []);
  return (
    <View style={{ height: 110 }}>
      <PaymentSuccessShortcut />
    </View>
  );
}

export const ENTRIES: GalleryEntry[] = [
  { id: 'offer-cards', title: 'Offer details', Component: OfferCards },
  { id: 'bill', title: 'Bill', Component: Bill },
  { id: 'widget-headers', title: 'Widget headers', Component: Headers },
  { id: 'joints', title: 'Callout, joint, explanation', Component: Joints },
  { id: 'pagers', title: 'Pagers', Component: Pagers },
  { id: 'hearts', title: 'Hearts and tags', Component: Hearts },
  { id: 'ticket', title: 'Ticket', Component: Ticket },
  { id: 'pay-buttons', title: 'Pay buttons', Component: PayButtons },
  { id: 'banners', title: 'Banners', Component: Banners },
  { id: 'lite-mode', title: 'Lite mode', Component: Popup },
  { id: 'payment-shortcut', title: 'Last payment', Component: Shortcut },
];
