import { icon, YELVO_LOGO, YELVO_WHITE } from './media.ts';
import type { Restaurant } from './restaurants.ts';
import { rupees } from './widgets.ts';

export type Coupon = {
  code: string;
  kind: 'FLAT' | 'PERCENT' | 'CASHBACK';
  value: number;
  cap: number;
  above: number;
  from: string;
  /** The bank of a bank's offer; missing for the app's own offers. */
  bank?: string;
};

export const COUPONS: Coupon[] = [
  { code: 'FERVOLA150', kind: 'FLAT', value: 150, cap: 150, above: 900, from: 'on your bill' },
  { code: 'WEEKDAY10', kind: 'PERCENT', value: 10, cap: 250, above: 1200, from: 'Monday to Thursday' },
  {
    code: 'NORTHBANK15',
    kind: 'PERCENT',
    value: 15,
    cap: 400,
    above: 1500,
    from: 'with Northbank cards',
    bank: 'NORTHBANK',
  },
  { code: 'TABLE75', kind: 'FLAT', value: 75, cap: 75, above: 500, from: 'on your bill' },
  {
    code: 'PAYLATER5',
    kind: 'CASHBACK',
    value: 5,
    cap: 100,
    above: 400,
    from: 'with Fern Pay Later',
    bank: 'FERN',
  },
];

const BANK_MOST = Math.max(...COUPONS.map(({ bank, value }) => (bank ? value : 0)));

export const couponOf = (code: unknown) => COUPONS.find(coupon => coupon.code === String(code).toUpperCase());

const HEADING = { title: 'ADDITIONAL OFFERS', headerStyling: { titleColor: '#0D7D4F' } };

export function couponOffer({ code, kind, value, cap, above, from }: Coupon) {
  const worth = kind === 'FLAT' ? rupees(value) : `${value}%`;
  return {
    header: HEADING,
    type: kind === 'CASHBACK' ? 'CASHBACK' : 'FLAT',
    title: kind === 'CASHBACK' ? `${worth}*` : `${worth} Off`,
    subtitle: `USE ${code}`,
    description: `${worth} ${kind === 'CASHBACK' ? 'cashback' : 'off'}${kind === 'FLAT' ? '' : ` upto ${rupees(cap)}`} ${from}`,
    adjoiningSubtext: `ABOVE ${rupees(above)}`,
    tnc: {
      title: 'Terms & conditions',
      texts: [
        `Valid on bills above ${rupees(above)}, paid in the app`,
        'Can be used once a day and together with the restaurant’s own discount',
        kind === 'CASHBACK' ? 'Cashback reaches you within 7 working days' : 'Not valid on festival days',
      ],
    },
    coupon: {
      code,
      textColor: '#7A2E00',
      backgroundColor: '#FFF0E8',
      logo: icon('offer'),
      description: `Use the code ${code} when you pay`,
    },
    cta: null,
  };
}

/** The members' additional discount on every bill, in percent. */
export const MEMBERS_EXTRA = 10;

export const restaurantOffer = ({ discount }: Restaurant) => ({
  header: { title: 'TODAY’S DISCOUNT', headerStyling: { titleColor: '#B83A00' } },
  type: 'FLAT',
  title: `${discount}% Off`,
  subtitle: 'on the total bill',
  tnc: {
    title: 'How it works',
    texts: ['Pay your bill in the app at the restaurant', 'The discount comes off before taxes and charges'],
  },
  coupon: null,
  cta: null,
});

export const membersOffer = () => ({
  header: {
    title: 'MEMBERS’ EXTRA',
    imageId: YELVO_LOGO,
    gradientImageId: 'v1712000000/fervola/members-background.png',
    yelvoBenefitArrow: null,
    imageStyle: { logoStyle: { width: 58, height: 18 } },
    headerStyling: { titleColor: '#FFFFFF' },
  },
  type: 'EXTRA',
  title: `${MEMBERS_EXTRA}% Off`,
  subtitle: 'on the total bill',
  tnc: { title: 'For members', texts: ['On top of the restaurant’s discount', 'Up to ₹500 on each bill'] },
  coupon: null,
  cta: null,
  adjoiningSubtext: null,
  adjoiningSubTextColor: null,
  isAvailable: true,
});

const noLogo = { text: '', logo: '' };
const membersLogo = {
  text: 'with',
  logo: 'YELVO',
  logoUrl: YELVO_WHITE,
  yelvoLogoStyle: { imageStyle: { width: 44, height: 14 }, customStyles: {} },
};

const availability = (label: string, icon: string, color: string, isActive: boolean) => ({
  label,
  icon,
  color,
  isActive,
});

/** The offers over a tile's picture. */
export function offerSummary({ id, discount, isMembersOnly }: Restaurant) {
  const isLater = Number(id) % 4 === 0;
  return {
    yelvoExclusive: isMembersOnly ? { text: 'EXCLUSIVE', logo: 'YELVO' } : null,
    vendorOffer: {
      header: `FLAT ${discount}% OFF`,
      offerLogo: noLogo,
      availability: isLater ? 'AVAILABILITY_LATER' : 'AVAILABILITY_AVAILABLE_TODAY',
      availabilityInfo: isLater ? availability('From 7 PM', 'TimeIcon', '#F6A609', false) : null,
    },
    extraOffer: isMembersOnly ? { header: `+ Extra ${MEMBERS_EXTRA}% OFF`, offerLogo: membersLogo } : null,
    customerOffer: {
      header: '+ 5 more offers',
      additionalOffer: null,
      offerLogo: null,
      otherOfferLogo: null,
    },
    otherOffers: {
      header: null,
      logo: null,
      dpGradientUrl: null,
      offerType: null,
      offers:
        discount >= 25
          ? [
              {
                header: 'Table deals',
                offerLogo: noLogo,
                dealCategory: 'Pre-Book',
                availability: 'AVAILABILITY_AVAILABLE_TODAY',
                availabilityInfo: availability('Available today', 'TickIcon', '#1BA672', true),
              },
            ]
          : [],
    },
  };
}

const colours = (textColour: string, bgColour: string) => ({ textColour, bgColour, gradientStyle: null });

/** The coloured strip under a tile. */
export const offerStrip = ({ discount, isMembersOnly }: Restaurant) => ({
  offerLogo: isMembersOnly ? { logo: YELVO_WHITE } : null,
  vendorOffer: {
    title: `Flat ${discount}% off`,
    subtitle: 'on the bill',
    subtext: '+5 more',
    offerLogo: null,
    style: colours('text_Button_Primary', 'background_Button_Positive'),
  },
  paymentOffer: null,
  couponOffer: {
    title: `Up to ${BANK_MOST}% off with bank offers`,
    subtitle: null,
    subtext: null,
    offerLogo: null,
    style: colours('offer_coupon', ''),
  },
});
