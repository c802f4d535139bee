import type { Restaurant } from '../restaurants.ts';

export type DealCategory = 'RESERVATION' | 'Pre-Book' | 'EVENTS' | 'Prebook-Prepaid';

/** A table deal, which is booked for a date, a slot and a number of guests. */
type TableDeal = {
  ticketId: string;
  category: DealCategory;
  title: string;
  /** The price for one guest. */
  price: number;
  before: number;
  min: number;
  max: number;
};

export const tableDealsOf = ({ id, discount, costForTwo }: Restaurant): TableDeal[] => [
  {
    ticketId: `${id}-table`,
    category: 'RESERVATION',
    title: 'Table reservation, pay at the restaurant',
    price: 0,
    before: 0,
    min: 1,
    max: 12,
  },
  {
    ticketId: `${id}-cover`,
    category: 'Pre-Book',
    title: `Flat ${discount + 10}% off the whole bill`,
    price: 49,
    before: 99,
    min: 1,
    max: 8,
  },
  {
    ticketId: `${id}-menu`,
    category: 'Pre-Book',
    title: 'Five-course set menu with a welcome drink',
    price: Math.round(costForTwo * 0.42),
    before: Math.round(costForTwo * 0.55),
    min: 2,
    max: 6,
  },
];

export type Voucher = {
  offerId: string;
  title: string;
  subtitle: string;
  section: 'Weekday lunch' | 'Any evening';
  price: number;
  before: number;
  includes: string[];
  hours: string;
  isSoldOut: boolean;
  isForMembers: boolean;
};

export const vouchersOf = ({ id, costForTwo, isMembersOnly }: Restaurant): Voucher[] => {
  const priced = (share: number) => ({
    price: Math.round((costForTwo * share * 0.7) / 10) * 10 - 1,
    before: Math.round((costForTwo * share) / 10) * 10,
  });
  return [
    {
      offerId: `${id}-v1`,
      title: 'Lunch for two',
      subtitle: 'Two mains, one starter and two soft drinks',
      section: 'Weekday lunch',
      ...priced(0.9),
      includes: ['One starter to share', 'Two mains of your choice', 'Two soft drinks'],
      hours: '12 PM to 4 PM',
      isSoldOut: false,
      isForMembers: false,
    },
    {
      offerId: `${id}-v2`,
      title: 'Solo lunch bowl',
      subtitle: 'A bowl of the day with a drink',
      section: 'Weekday lunch',
      ...priced(0.4),
      includes: ['Bowl of the day', 'Iced tea or buttermilk'],
      hours: '12 PM to 4 PM',
      isSoldOut: true,
      isForMembers: false,
    },
    {
      offerId: `${id}-v3`,
      title: 'Dinner for four',
      subtitle: 'The kitchen’s favourites, served family style',
      section: 'Any evening',
      ...priced(1.8),
      includes: ['Two starters', 'Four mains with breads or rice', 'One dessert platter'],
      hours: '7 PM to 11 PM',
      isSoldOut: false,
      isForMembers: false,
    },
    {
      offerId: `${id}-v4`,
      title: 'Dessert and coffee',
      subtitle: 'For the end of an evening',
      section: 'Any evening',
      ...priced(0.45),
      includes: ['Any two desserts', 'Two filter coffees'],
      hours: '7 PM to 11 PM',
      isSoldOut: false,
      isForMembers: isMembersOnly,
    },
  ];
};

export type Event = {
  eventId: string;
  title: string;
  date: number;
  clock: string;
  tickets: {
    offerId: string;
    title: string;
    price: number;
    before: number;
    max: number;
    isSoldOut: boolean;
  }[];
};

const STAGES = ['Live music', 'Live ghazals', 'DJ nights', 'Live sports'];

export function eventOf({ id, name, highlights }: Restaurant): Event | undefined {
  const stage = highlights.find(highlight => STAGES.includes(highlight));
  if (!stage) return undefined;
  return {
    eventId: `${id}-live`,
    title: `${stage} at ${name}`,
    date: 3 + (Number(id) % 9),
    clock: '20:00',
    tickets: [
      { offerId: `${id}-early`, title: 'Early bird', price: 399, before: 599, max: 4, isSoldOut: true },
      { offerId: `${id}-standing`, title: 'Standing', price: 599, before: 0, max: 6, isSoldOut: false },
      {
        offerId: `${id}-front`,
        title: 'Table by the stage, for one',
        price: 1499,
        before: 1799,
        max: 8,
        isSoldOut: false,
      },
    ],
  };
}
