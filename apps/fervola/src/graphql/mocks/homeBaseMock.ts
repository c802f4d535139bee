import {
  acrossWindow,
  bannerPicture,
  dishPicture,
  iconPicture,
  link,
  memberOffer,
  offer,
  photo,
  points,
  YELVO_LOGO,
} from './samples';

const widget = (name: string, data: object, type = name) => ({ __typename: name, type, data });

type Restaurant = {
  id: string;
  dish: string;
  name?: string;
  cuisine?: string;
  locality?: string;
  vendorOffer?: object;
  /** For members only. */
  isExclusive?: boolean;
  extraOffer?: object;
  otherOffers?: object;
};

const NO_OFFER = { ...offer(null, null, null), availabilityInfo: null };
const ONE_FIFTH = offer('FLAT 20% OFF');
const MEMBERS_FIFTH = memberOffer('FLAT 20% OFF');
const EXTRA = memberOffer('+ Extra 10% off');

const laterOffer = (availability: string, icon: string, label: string) => ({
  ...offer('FLAT 30% OFF'),
  availability,
  availabilityInfo: { isActive: true, label, icon, color: '#1BA672' },
});

/** Restaurants with every mixture of offers that a tile can show, and one with hardly any data. */
const RESTAURANTS: Restaurant[] = [
  {
    id: '410021',
    dish: 'seafood',
    name: 'Harbour Lamp',
    cuisine: 'Seafood',
    locality: 'Indiranagar',
    vendorOffer: {
      ...ONE_FIFTH,
      availabilityInfo: { isActive: false, label: 'From 7 PM', icon: 'TimeIcon', color: '#F6A609' },
    },
    extraOffer: EXTRA,
    otherOffers: {
      header: 'Also today',
      logo: { text: '', logo: YELVO_LOGO },
      offers: [laterOffer('AVAILABILITY_AVAILABLE_TODAY', 'TickIcon', 'Available today')],
    },
  },
  {
    id: '410022',
    dish: 'curry',
    name: 'The Copper Ladle',
    cuisine: 'North Indian',
    locality: 'Koramangala',
    isExclusive: true,
    otherOffers: {
      header: '',
      logo: { text: '', logo: YELVO_LOGO },
      offers: [laterOffer('AVAILABILITY_FILLING_FAST', 'Charger', 'Filling fast')],
    },
  },
  {
    id: '410023',
    dish: 'dessert',
    name: 'Room for Pudding',
    cuisine: 'Desserts',
    locality: 'Jayanagar',
    vendorOffer: ONE_FIFTH,
  },
  {
    id: '410024',
    dish: 'salad',
    name: 'Green Ledger',
    cuisine: 'Salads',
    locality: 'Indiranagar',
    vendorOffer: MEMBERS_FIFTH,
    isExclusive: true,
  },
  { id: '410025', dish: 'coffee', name: 'Second Cup', cuisine: 'Café', locality: 'Jayanagar' },
  { id: '410026', dish: 'thali' },
  {
    id: '410027',
    dish: 'noodles',
    name: 'Long Noodle House',
    cuisine: 'Chinese',
    locality: 'Koramangala',
    vendorOffer: ONE_FIFTH,
    extraOffer: EXTRA,
  },
  {
    id: '410028',
    dish: 'burger',
    name: 'Bun Theory',
    cuisine: 'Burgers',
    locality: 'HSR Layout',
    vendorOffer: MEMBERS_FIFTH,
    isExclusive: true,
  },
  {
    id: '410029',
    dish: 'dosa',
    name: 'Early Dosa',
    cuisine: 'South Indian',
    locality: 'Jayanagar',
    vendorOffer: ONE_FIFTH,
  },
  {
    id: '410030',
    dish: 'pizza',
    name: 'Slow Dough',
    cuisine: 'Pizza',
    locality: 'HSR Layout',
    vendorOffer: ONE_FIFTH,
    extraOffer: EXTRA,
  },
];

const detailsOf = (id: string) => link(`details/${id}`, 'MERVANYELVO_REST_DETAIL');

const nearby = (
  { id, dish, name, cuisine, locality, vendorOffer, isExclusive, extraOffer, otherOffers }: Restaurant,
  index: number,
) => ({
  id,
  name: name ?? null,
  locality: locality ?? null,
  cuisines: cuisine ? [cuisine] : null,
  costForTwo: name ? '₹1,400 for two' : '₹0 for two',
  rating: name
    ? { value: '4.3', countDescription: '2K+ ratings on Google' }
    : { value: '--', countDescription: 'too few ratings' },
  locationInfo: { distanceString: name ? `${index + 1}.2 km` : null },
  offerInfoV2: {
    yelvoExclusive: isExclusive ? { text: 'EXCLUSIVE', logo: 'YELVO' } : null,
    vendorOffer: vendorOffer ?? NO_OFFER,
    extraOffer: extraOffer ?? null,
    customerOffer: offer('Additional offers', null, null),
    otherOffers: otherOffers ?? { header: null, logo: null, offers: [] },
  },
  mediaFiles: [photo(dish, id)],
  cta: detailsOf(id),
  ribbon: [],
  vendorHighlights: [],
  offerInfoV3: null,
  acceleratedTag: null,
  tag: null,
});

const clipOf = ({ id, dish }: Restaurant) => ({
  type: 'VIDEO',
  url: `v1712000000/fervola/clips/${dish}.mp4`,
  placeholder: { type: 'IMAGE', url: dishPicture(dish, id) },
});

const masthead = RESTAURANTS.slice(0, 4);

const featured = (description: string, index: number) => ({
  resturantName: 'Harbour Lamp',
  restaurantLocality: 'Indiranagar',
  isPromoted: null,
  adTrackingId: `cid=1204~p=${index}~eid=77~${index}`,
  restImageUrl: dishPicture('seafood', 'featured'),
  description,
  offerText: 'FLAT 20% OFF',
  cta: detailsOf('410021'),
  tag: {
    label: 'AD',
    trackingId: `cid=1204~p=${index}~eid=77~${index}`,
    position: { x: 100, y: 100 },
    textStyle: { variant: 'body_B3_Med' },
    containerStyle: { backgroundColor: 'rgba(2, 6, 12, 0.6)' },
  },
});

type Card = { id: string; imageId: string; path?: string; text?: string; count?: string };

const imageCards = (
  [rows, columns]: [number, number],
  cards: Card[],
  style: object,
  { title, imageId, marginTop }: { title?: string; imageId?: string; marginTop?: number } = {},
) =>
  widget('GridWidget_ImageInfoLayoutCard', {
    showMore: rows > 1,
    layout: { rows, columns },
    header: { title: title ?? null, imageId: imageId ?? null },
    data: cards.map(({ id, imageId: picture, path, text, count }) => ({
      id,
      imageId: picture,
      action: { link: path ? link(path).link : null, text: text ?? null },
      entityCountDescription: count ?? null,
    })),
    style,
    layoutStyle: { imageContainerStyle: { marginTop: marginTop ?? null, marginBottom: null } },
  });

const TAGS = ['localities', 'cuisines', 'offers'];
const COLLECTIONS = [
  ['Near you', 'thali'],
  ['By cuisine', 'noodles'],
  ['By offer', 'burger'],
  ['Seafood', 'seafood'],
  ['Pizza night', 'pizza'],
  ['Slow mornings', 'coffee'],
  ['Something sweet', 'dessert'],
  ['Light lunch', 'salad'],
  ['Curries', 'curry'],
  ['Dosa', 'dosa'],
].map(([text, dish = ''], index) => ({
  id: String(300001 + index),
  imageId: dishPicture(dish, 'collection'),
  path: `collectiondetails/${80401 + index}${TAGS[index] ? `?tags=layout_fervola_${TAGS[index]}` : ''}`,
  text,
}));

const festival = (id: string, text: string, count: string) => ({
  id,
  imageId: dishPicture('thali', id),
  path: `collectiondetails/${id}?tags=layout_fervola_tolq_deals`,
  text,
  count,
});

type Coupon = { type: string; title: string; description: string; code: string; above?: string };

const COUPONS: Coupon[] = [
  ...[75, 100, 125, 150, 200, 250, 300, 400].map(amount => ({
    type: 'FLAT',
    title: `₹${amount} Off`,
    description: `FLAT ₹${amount} Off`,
    code: `TABLE${amount}`,
    above: `₹${amount * 8}`,
  })),
  ...[5, 6, 7, 8, 10, 12, 15, 18, 20, 22, 25, 30].map(percentage => ({
    type: 'FLAT',
    title: `${percentage}% Off*`,
    description: `${percentage}% off upto ₹500`,
    code: `DINE-${percentage}`,
  })),
  ...[3, 5, 10].map(percentage => ({
    type: 'CASHBACK',
    title: `${percentage}%*`,
    description: `${percentage}% cashback`,
    code: `BACK_${percentage}`,
  })),
];

const coupon = ({ type, title, description, code, above }: Coupon, index: number) => ({
  type,
  title,
  subtitle: `USE ${code}`,
  description,
  adjoiningSubtext: above ? `ABOVE ${above}` : null,
  // Two of the offers have no terms.
  tnc:
    index === 4 || index === 9
      ? null
      : {
          title: 'Terms & conditions',
          texts: ['Once for each diner', ...(index ? [] : ['Not on public holidays'])],
        },
  coupon: {
    code,
    textColor: '#02060C',
    backgroundColor: '#F0F0F5',
    logo: index ? null : iconPicture('offer'),
    description: index === COUPONS.length - 1 ? null : 'On the whole bill',
  },
  header: { title: 'Bank & coupon offers', headerStyling: { titleColor: '#1BA672' } },
  cta: null,
});

const BUTTON = { ctaBgColor: '#FF5200', ctaTextColor: '#FFFFFF' };

/** The same home for every place. */
export const homeBaseMock = {
  homeBase: () => ({
    mervanNotServicable: false,
    configs: null,
    brenzoYelvoCTA: null,
    isPullToRefreshEnabled: true,
    data: [
      { __typename: 'SearchBar' },
      widget('GridWidget_MervanYelvoRestaurants', {
        header: { title: null, action: { link: null }, imageId: bannerPicture('tasting-week') },
        restaurants: masthead.map(restaurant => ({
          info: {
            id: restaurant.id,
            name: restaurant.name,
            cuisines: [restaurant.cuisine],
            locality: restaurant.locality,
            offerInfoV2: { vendorOffer: restaurant.vendorOffer ?? NO_OFFER },
            mediaFiles: [clipOf(restaurant)],
          },
          cta: detailsOf(restaurant.id),
        })),
        mastHeadData: [
          { type: 'IMAGE', url: bannerPicture('tasting-week'), hideBottomGradient: true },
          ...masthead.map(restaurant => ({
            ...clipOf(restaurant),
            title: restaurant.name,
            link: detailsOf(restaurant.id).link,
            cuisines: [restaurant.cuisine],
            locality: restaurant.locality,
            offer: restaurant.vendorOffer ?? NO_OFFER,
            hideBottomGradient: null,
          })),
        ],
      }),
      widget('GridWidget_FeaturedFervolaRestaurants', {
        header: { title: 'In the spotlight', subtitle: 'Tables worth the trip' },
        styles: {
          backgroundGradient: { startColorHexcode: '#FFF1E6', endColorHexcode: '#FFFFFF' },
          cardStyles: null,
          gradientLocationArray: null,
          offerCalloutStyles: null,
          carouselIndicatorConfig: null,
        },
        flags: null,
        restaurants: [
          'Fish from the morning.',
          'Grilled over coconut shells, with the sea on the plate.',
          'A long table under old ship lamps, six small courses that change with the tide, and a kitchen that explains each of them; those who come before seven get the window and the cook’s own soup.',
        ].map(featured),
      }),
      widget('GridWidget_MxNFlipTextCardInfo', {
        info: {
          text: 'Members save 10% more on every bill.',
          textColor: '#02060C',
          logoImage: YELVO_LOGO,
          secondaryLogoImage: YELVO_LOGO,
          cta: { link: null, type: 'static' },
        },
        style: {
          width: { value: 1, type: 'TYPE_RELATIVE' },
          height: { value: 0.164, type: 'TYPE_RELATIVE' },
        },
      }),
      widget('DealsInfo', {
        header: { title: 'Your bookings', action: { text: 'View all (1)', type: '', link: '' } },
        bookedDealList: [
          {
            __typename: 'BookingDealInfo',
            ctaLink: link('collectiondetails/80401').link,
            bookingStatus: 'Confirmed',
            actionCta: [
              {
                text: 'Pay bill',
                link: link('collectiondetails/80401').link,
                subtext: null,
                metaInfo: BUTTON,
              },
              { text: 'View details', link: 'link', subtext: null, metaInfo: BUTTON },
            ],
            dateTimeInfo: { date: '12 Jun 2027', day: 'Tomorrow', timeString: '8:30 PM' },
            slotType: 'Dinner',
            guestCount: '4',
            restaurantInfo: {
              name: 'Harbour Lamp',
              locality: 'Indiranagar',
              city: 'Bengaluru',
              locationInfo: { lat: '12.9719', long: '77.6412' },
            },
            offerLogo: { logo: iconPicture('offer'), text: 'Flat 20% off', logoStyle: null },
            yelvoExclusiveLogo: { text: 'with', logo: YELVO_LOGO },
          },
        ],
      }),
      widget('UlmarSavingsWidget', {
        title: 'You saved',
        subtitle: 'on 4 visits',
        amount: '₹1,240',
        cta: null,
        logoUrl: YELVO_LOGO,
        logoStyle: { width: 45, height: 34 },
        programType: 'YELVO_LITE',
      }),
      imageCards([1, 1], [{ id: '300101', imageId: bannerPicture('pay-bill'), path: 'paybilllanding' }], {
        ...acrossWindow(0),
        height: points(0, 100).height,
      }),
      widget(
        'PaybillAction',
        {
          title: 'At a restaurant right now?',
          subText: 'Pay here and save',
          cloudinaryImageId: bannerPicture('pay-bill'),
          subTextColor: '#FF5200',
          text: 'Pay bill',
          cta: { link: link('paybilllanding').link, type: 'DEEPLINK' },
        },
        'Action',
      ),
      imageCards([5, 4], COLLECTIONS, points(30, 30)),
      widget('GridWidget_NearByMervanYelvoRestaurants', {
        header: {
          title: 'Close to you',
          subtitle: 'Within a short walk',
          action: { text: 'See all', link: link('collectiondetails/80401').link },
        },
        showMore: true,
        restaurants: RESTAURANTS.map(nearby),
      }),
      widget('FervolaOffersInfo', { title: 'Offers', offers: { customerOffers: COUPONS.map(coupon) } }),
      imageCards(
        [1, 1],
        [{ id: '300102', imageId: bannerPicture('tasting-week') }],
        acrossWindow(0.5388889),
        { marginTop: 22 },
      ),
      imageCards(
        [1, 10],
        [
          festival('80411', 'Harvest tables', '14 restaurants'),
          festival('80412', 'Late feasts', '9 restaurants'),
        ],
        points(100, 100),
        { title: 'Festival deals', imageId: iconPicture('offer') },
      ),
    ],
  }),
};
