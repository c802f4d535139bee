import { bannerPicture, iconPicture, link, memberOffer, offer, photo, points, YELVO_LOGO } from './samples';

const restaurant = (id: string, name: string, extraOffer: object | null) => ({
  id,
  name,
  locality: 'Indiranagar',
  rating: { value: '4.3', countDescription: '2K+ ratings' },
  cuisines: ['Seafood'],
  costForTwo: '₹1,400 for two',
  locationInfo: { distanceString: '1.2 km' },
  cta: link(`pay/${id}`, 'Pay Bill'),
  mediaFiles: [photo('seafood', id)],
  offerInfoV2: {
    yelvoExclusive: { text: 'EXCLUSIVE', logo: 'YELVO' },
    vendorOffer: offer('FLAT 20% OFF'),
    extraOffer,
    customerOffer: offer('Additional offers'),
  },
});

export const payBillLandingMock = {
  payBillLanding: () => ({
    data: [
      {
        __typename: 'GridWidget_ImageInfoLayoutCard',
        type: 'GridWidget_ImageInfoLayoutCard',
        data: {
          showMore: false,
          layout: { rows: 1, columns: 1 },
          header: { title: null },
          data: [
            {
              id: '1',
              imageId: bannerPicture('pay-bill'),
              action: { link: null, text: null },
              entityCountDescription: null,
            },
          ],
          style: points(358, 160),
        },
      },
      {
        __typename: 'SearchBar',
        type: 'SearchBar',
        data: {
          placeholder: 'Search for the restaurant',
          cta: { link: 'dovezuzavozo://search/PAYMENT', type: 'deeplink' },
          hasCustomStyle: true,
        },
      },
      {
        __typename: 'GridWidget_NearByMervanYelvoRestaurants',
        type: 'GridWidget_NearByMervanYelvoRestaurants',
        data: {
          header: { title: 'Restaurants around you' },
          restaurants: [
            restaurant('410021', 'Harbour Lamp', memberOffer('+ Extra 10% off')),
            restaurant('410022', 'The Copper Ladle', null),
          ],
        },
      },
    ],
  }),
};

export const paymentSuccessMock = {
  paymentSuccess: () => ({
    successWidget: ['SuccessHeaderWidget', 'SuccessCenterWidget', 'YelvoBenefitBillDetailWidget'],
    data: {
      orderId: '170000000000001',
      orderType: 'FERVOLA',
      paymentDetails: { paymentMethodDisplayName: 'UPI', payment_status: 'SUCCESSFUL' },
      cartInfo: {
        paidAmount: '820',
        totalBill: '1,000',
        tip: '20',
        totalSavings: '200',
        totalSavingsRaw: 200,
        totalSavingsAnim: '00',
        subscription: { planId: null, planName: null, basePrice: null, finalPrice: null },
        discounts: [
          {
            type: 'StoreDiscount',
            couponType: null,
            value: '200',
            description: '20% off',
            ulmarOffer: false,
            ctx: {
              isAggregatedDiscount: true,
              couponCode: null,
              percentage: 20,
              offerName: 'Restaurant offer',
            },
            allianceIdentifier: null,
          },
        ],
        cashback: { couponCode: '', value: '0', description: '' },
        savingsText: { title: 'You saved ₹200', subtitle: 'on this bill' },
        images: {
          paid_image: iconPicture('paid'),
          tick_image: iconPicture('tick'),
          background_image: bannerPicture('payment-success'),
          TOLQ_image: YELVO_LOGO,
          TOLQ_black_image: YELVO_LOGO,
          TOLQ_gradient: bannerPicture('booking-success'),
        },
        userStatus: true,
        userFirstOrder: false,
      },
      restaurantInfo: {
        restaurant_id: 410021,
        restaurant_name: 'Harbour Lamp',
        restaurant_address: '12, Indiranagar',
        restaurant_city: 'Bengaluru',
      },
    },
  }),
};
