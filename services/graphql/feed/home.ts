import { bookingCards } from '../bookings/cards.ts';
import type { Asker } from '../diners.ts';
import { addressOf, banner, card, dishPicture, icon, roomPicture, YELVO_LOGO } from '../media.ts';
import { COUPONS, couponOffer } from '../offers.ts';
import { type Restaurant, restaurantsNear } from '../restaurants.ts';
import { listed, pageOf, tileOf } from '../tiles.ts';
import { heading, link, ofWidth, points, widget } from '../widgets.ts';
import { COLLECTIONS, collectionCards, featured } from './collections.ts';
import { type Filters, filterBar, filtered } from './filters.ts';
import { type PageOffset, pageFrom } from './pages.ts';

type Located = { latitude?: number; longitude?: number };

const standingAt = ({ latitude, longitude }: Located, asker: Asker): Asker => ({
  ...asker,
  place: { latitude: latitude ?? asker.place.latitude, longitude: longitude ?? asker.place.longitude },
});

const cards = (data: object) => widget('GridWidget_ImageInfoLayoutCard', data);

const banners = cards({
  showMore: false,
  showListView: true,
  widgetName: 'topical_banner',
  impressionObjectValue: 'home-banners',
  layout: { rows: 1, columns: 4 },
  header: {
    flags: {
      isAutoScrollEnabled: true,
      autoScrollTimeoutDuration: 4000,
      showCarouselIndicator: true,
      snapToIntervalDiff: 0,
    },
  },
  data: ['quarter-off', 'tasting-week', 'live-music', 'brunch-club'].map((name, at) => ({
    id: `banner-${at + 1}`,
    imageId: card(banner(name)),
    impressionObjectValue: 'banner-view',
    clickObjectValue: 'banner-click',
    action: link(`collectiondetails/${at === 2 ? '80410' : '80409'}`),
    entityType: 'BANNER',
    entityId: `banner-${at + 1}`,
    frequencyCapping: { cappingEnabled: false, cappingMode: 0 },
  })),
  style: ofWidth(0.914, 0.457),
  layoutStyle: {
    // Transparent, as the masthead shows behind the pictures.
    imageContainerStyle: { backgroundColor: 'transparent' },
    itemSpacing: { marginLeft: 0, marginRight: 12 },
    firstItemSpacing: 16,
    lastItemSpacing: 16,
  },
});

const moods = cards({
  showMore: true,
  showListView: true,
  layout: { rows: 2, columns: 5 },
  header: heading('What are you in the mood for?', { headerStyle: { paddingTop: 8, paddingBottom: 12 } }),
  data: [
    ...collectionCards(COLLECTIONS.slice(0, 9)).map(collection => ({
      ...collection,
      entityCountDescription: null,
    })),
    {
      id: 'more',
      imageId: card(roomPicture('everything')),
      action: { link: null, text: 'More' },
      isMore: true,
    },
  ],
  style: points(92, 92),
  layoutStyle: {
    itemSpacing: { marginLeft: 0, marginRight: 12 },
    firstItemSpacing: 16,
    lastItemSpacing: 16,
    lineSpacing: 12,
  },
});

const payBill = widget('PaybillAction', {
  title: 'At a restaurant right now?',
  subText: 'Pay here and save up to 30%',
  subTextColor: '#1BA672',
  text: 'Pay bill',
  cloudinaryImageId: card(icon('pay-bill-background-46x10')),
  cta: link('paybilllanding'),
});

const tabColours = {
  selectedBgColor: '#FFF0E8',
  unselectedBgColor: '#FFFFFF',
  selectedTextColor: '#FF5200',
  unselectedTextColor: '#60646C',
  selectedBorderColor: '#FF5200',
  unselectedBorderColor: '#E2E2E7',
};

function stack(restaurants: Restaurant[], asker: Asker) {
  const tabs = [
    { id: 'top', title: 'Top rated', style: 'FULL_BLEED', pick: ({ rating }: Restaurant) => rating >= 4.5 },
    {
      id: 'deals',
      title: 'Best deals',
      style: 'MINIATURE',
      pick: ({ discount }: Restaurant) => discount >= 25,
    },
    {
      id: 'pocket',
      title: 'Under ₹1,000',
      style: 'MINIATURE',
      pick: ({ costForTwo }: Restaurant) => costForTwo < 1000,
    },
  ];
  return widget('StackedWidget', {
    header: heading('Popular around you', { headerStyle: { paddingBottom: 8 } }),
    widgetSeparatorConfig: { paddingTop: 12, paddingBottom: 12 },
    tabs: tabs.map(({ id, title }) => ({ id, title, ...tabColours })),
    stackedWidgetInfo: tabs.map(({ id, style, pick }) => ({
      tabId: id,
      layout: {
        rows: 1,
        columns: 8,
        ordering: 'ROW_MAJOR',
        displayStyle: style,
        containerPaddingStyle: { paddingLeft: 16, paddingRight: 16 },
      },
      stackedDetails: {
        fervolaRestaurants: {
          collectionId: '80400',
          restaurants: restaurants
            .filter(pick)
            .slice(0, 8)
            .map(restaurant => ({
              type: 'MervanYelvoRestaurant',
              info: tileOf(restaurant, asker),
              cta: pageOf(restaurant),
            })),
        },
      },
      ctaDetail: {
        textCta: {
          link: link('collectiondetails/80400').link,
          text: 'See all',
          background: banner(style === 'MINIATURE' ? 'see-all-1x1' : 'see-all-4x3'),
        },
      },
    })),
  });
}

const members = widget('GridWidget_MxNFlipTextCardInfo', {
  info: {
    text: 'Members save an <b>extra 10%</b> on every bill',
    textColor: '#FFFFFF',
    logoImage: 'v1688139690/fervola/yelvo_fliptext_home.png',
    secondaryLogoImage: 'v1688139690/fervola/yelvo_fliptext_home.png',
    cta: { link: null, type: 'static' },
  },
  style: { width: { value: 1, type: 'TYPE_RELATIVE' }, height: { value: 0.09, type: 'TYPE_RELATIVE' } },
});

const savings = widget('UlmarSavingsWidget', {
  title: 'You have saved',
  subtitle: 'over 6 visits',
  amount: '₹1,840',
  textColour: '#02060C',
  cta: link('bookings?dealCategory=', 'See visits'),
  logoUrl: YELVO_LOGO,
  logoStyle: { width: 58, height: 20 },
  programType: 'YELVO_LITE',
});

const bannerOfText = widget('TextBannerWidget', {
  text: {
    title: 'Long weekend ahead',
    subtitle: 'Book a table',
    titleColor: '#7A2E00',
    subtitleColor: '#7A2E00',
    subtitleBgColor: '#FFE0CC',
  },
  action: link('collectiondetails/80400'),
  backgroundGradient: { startColorHexcode: '#FFF0E8', endColorHexcode: '#FFFFFF' },
  iconUrl: icon('calendar'),
  iconStyle: points(44, 44),
  bgColour: '#FFF0E8',
  borderColour: '#FFD0B3',
  displayType: 'TEXT_BANNER',
});

const motion = widget('GridWidget_VurodInfoLayoutCard', {
  id: 'steam',
  layout: { rows: 1, columns: 1 },
  header: { title: null },
  data: [
    {
      id: 'steam',
      vurodUrl: addressOf('v1712000000/fervola/motion/steam.json'),
      vurodStyle: { repeatCount: -1, repeatMode: 'RESTART' },
      action: link('collectiondetails/80402'),
    },
  ],
  style: ofWidth(1, 0.34),
  layoutStyle: { imageContainerStyle: { backgroundColor: '#FFF7F2' } },
});

const coupons = widget('FervolaOffersInfo', {
  title: 'More ways to save',
  subTitle: 'On top of the restaurant’s discount',
  subTitleColor: '#60646C',
  offers: { customerOffers: COUPONS.map(couponOffer) },
});

const oneBanner = cards({
  showMore: false,
  layout: { rows: 1, columns: 1 },
  data: [{ id: 'guide', imageId: card(banner('city-guide')), action: link('collectiondetails/80401') }],
  style: ofWidth(1, 0.5),
  layoutStyle: { imageContainerStyle: { marginTop: 16, marginBottom: 8 } },
});

export const nearby = (restaurants: Restaurant[], asker: Asker) =>
  widget('GridWidget_NearByMervanYelvoRestaurants', {
    header: heading('Close to you', {
      subtitle: 'A short walk or ride away',
      action: link('collectiondetails/80400', 'See all'),
    }),
    showMore: true,
    restaurants: restaurants
      .slice(0, 10)
      .map(restaurant => ({ ...tileOf(restaurant, asker), cta: pageOf(restaurant) })),
  });

const theme = {
  type: 'THEME_DROP',
  data: {
    themeId: 'evening',
    backgroundImage: banner('masthead-13x11'),
    theme: 'THEME_TYPE_DARK',
    accountIcon: icon('account-light'),
  },
};

/** The pop-up that the host shows over the home, in Mumbai only. */
const popup = {
  type: 'POPUP',
  data: {
    backgroundTransparency: false,
    position: 'CROSS_BUTTON_POSITION_TOP_RIGHT',
    cardType: 'CARD_TYPE_POPUP',
    bannerType: 'BANNER_TYPE_IMAGE',
    horizontalMargin: 24,
    aspectRatio: 2,
    maxCount: 1,
    url: addressOf(banner('tasting-week')),
    cta: link('collectiondetails/80409', 'Explore'),
    dismissible: true,
    entityId: 'tasting-week',
    entityType: 'POPUP',
    isFrequencyCappingEnabled: true,
    autoCloseTime: 8000,
    autoDismiss: false,
    frequencyCapping: { cappingEnabled: true, cappingMode: 0 },
  },
};

export function homeBase(args: Located, asker: Asker) {
  const here = standingAt(args, asker);
  const restaurants = restaurantsNear(here.place);
  const promoted = restaurants.filter(({ isPromoted }) => isPromoted);
  const booked = bookingCards(here);

  return {
    mervanNotServicable: restaurants.length === 0,
    data: [
      banners,
      ...(booked.length
        ? [
            widget('DealsInfo', {
              header: heading('Your bookings', {
                action: {
                  text: `View all (${booked.length})`,
                  type: 'DEEPLINK',
                  link: link('bookings?dealCategory=').link,
                },
              }),
              bookedDealList: booked.slice(0, 3),
            }),
          ]
        : []),
      payBill,
      moods,
      stack(restaurants, here),
      here.diner.isLoggedIn ? savings : members,
      nearby(restaurants, here),
      bannerOfText,
      widget('GridWidget_FeaturedFervolaRestaurants', featured('In the spotlight', promoted, '')),
      coupons,
      motion,
      oneBanner,
    ],
    configs: { THEME_DROP: theme, POPUP: restaurants[0]?.city === 'Mumbai' ? popup : null },
    brenzoYelvoCTA: {
      iconImage: icon('members'),
      text: 'Join',
      cta: { link: 'brenzo://yelvo', text: 'Join', type: 'DEEPLINK' },
      darkMode: { iconImage: icon('members-light') },
    },
    jid: `home-${Date.now().toString(36)}`,
    homeLoadMaxWidgetCount: 4,
    isPullToRefreshEnabled: true,
  };
}

const guides = cards({
  showMore: false,
  showListView: true,
  layout: { rows: 1, columns: 4 },
  header: heading('Or start with a dish'),
  data: (['biryani', 'pizza', 'dosa', 'sushi'] as const).map((dish, at) => ({
    id: `dish-${dish}`,
    imageId: card(dishPicture(dish, 'guide')),
    action: link(
      `collectiondetails/${['80402', '80404', '80405', '80406'][at]}`,
      ['Biryani', 'Pizza', 'Dosa', 'Sushi'][at],
    ),
  })),
  style: points(120, 120),
  layoutStyle: { itemSpacing: { marginLeft: 0, marginRight: 12 }, firstItemSpacing: 16 },
});

type Listing = Located & { filters?: Filters; sort?: string | null; pageOffset?: PageOffset };

export function homeListing(args: Listing, asker: Asker) {
  const here = standingAt(args, asker);
  const found = filtered(restaurantsNear(here.place), args.filters, args.sort, here.place);
  const { page, first, next } = pageFrom(found, args.pageOffset);
  const tiles = page.map((restaurant, at) => listed(restaurant, here, first + at + 1));
  const title = widget('GridWidget_TextBoxV2', {
    text: found.length ? `${found.length} restaurants to explore` : 'No restaurant fits these filters',
    headerStyling: { titleFontName: 'header_H5', titleStyle: {}, showSeparator: false },
  });

  return {
    data:
      first === 0
        ? [
            title,
            filterBar(args.filters, args.sort ?? undefined),
            ...tiles.slice(0, 5),
            ...(tiles.length > 5 ? [guides] : []),
            ...tiles.slice(5),
          ]
        : tiles,
    pageOffset: next,
  };
}
