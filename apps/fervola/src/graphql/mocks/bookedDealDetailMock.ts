import { bannerPicture, link, points, YELVO_LOGO } from './samples';

const widget = (name: string, data: object) => ({ __typename: name, type: name, data });

export const bookedDealDetailMock = {
  bookedDealDetail: () => ({
    header: null,
    data: [
      widget('DealBookedSuccessBanner', {
        backgroundUrl: bannerPicture('booking-success'),
        logoUrl: YELVO_LOGO,
        dealPurchaseStatus: 'Booking confirmed',
        amountPaid: '₹196',
        cta: null,
      }),
      widget('DealsInfo', {
        header: { title: 'Your booking', action: link('bookings', 'View all') },
        bookedDealList: [
          {
            bookingStatus: 'Confirmed',
            bookingStatusStyle: null,
            dateTimeInfo: { date: '12 Jun 2027', day: 'Saturday', timeString: '8:30 PM' },
            slotType: 'Dinner',
            guestCount: '4',
            restaurantInfo: {
              name: 'Harbour Lamp',
              locality: 'Indiranagar',
              city: 'Bengaluru',
              locationInfo: { lat: '12.9719', long: '77.6412' },
              phoneNumber: '08000000000',
            },
            offerLogo: { text: 'Flat 20% off', logo: YELVO_LOGO, gradientColors: null, logoStyle: null },
            yelvoExclusiveLogo: null,
            menuImages: null,
            actionCta: [
              { ...link('pay/410021', 'Pay bill'), metaInfo: null, subtext: null },
              { ...link('details/410021', 'See restaurant'), metaInfo: null, subtext: null },
            ],
          },
        ],
        howToRedemImageId: bannerPicture('how-to-redeem-340x200'),
      }),
      widget('GridWidget_ImageInfoLayoutCard', {
        layout: { rows: 1, columns: 1 },
        data: [
          {
            id: '1',
            imageId: bannerPicture('pay-bill'),
            action: link('paybilllanding'),
            entityCountDescription: null,
          },
        ],
        style: points(358, 160),
      }),
      widget('ActionItem', { text: 'See the restaurant', cta: link('details/410021') }),
      widget('DealBillDetails', {
        guestCount: 4,
        amount: '396',
        couponCode: 'FERVOLA150',
        gst: '0',
        payableAmount: '196',
        calloutText: null,
        yelvoSubscriptionData: null,
      }),
      widget('DealNote', {
        title: 'Good to know',
        text: 'Show this page at the restaurant',
        thingsToRemember: {
          title: 'Things to remember',
          texts: ['Your table is kept for 15 minutes', 'Pay your bill in the app'],
        },
        tnc: { title: 'Terms & conditions', subtitle: 'Offers can’t be combined.' },
      }),
    ],
  }),
};
