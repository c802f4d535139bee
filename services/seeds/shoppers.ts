import type { Address } from '../consumer/shoppers.ts';

export type OrderSeed = {
  id: string;
  shop: string;
  /** Position of the product in the shop's seed. */
  product: number;
  quantity: number;
  status: string;
  subStatus?: string;
  daysAgo: number;
  appointmentLink?: string;
  cancellationReason?: string;
};

export type ShopperSeed = {
  /** How tests and the preview call them. */
  id: string;
  userId: string;
  token: string;
  name: string;
  mobile: string;
  email: string;
  addresses: Address[];
  /** Slugs, the latest first. */
  follows: string[];
  orders: OrderSeed[];
};

const bengaluru = { city: 'Bengaluru', state: 'Karnataka', country: 'India' };

export const SHOPPERS: readonly ShopperSeed[] = [
  {
    id: 'meera',
    userId: '1001',
    token: 'token-meera',
    name: 'Meera Iyer',
    mobile: '9876543210',
    email: 'meera.iyer@example.com',
    addresses: [
      {
        ...bengaluru,
        id: 501,
        address: '14, Second Floor, Neem House',
        addressLine2: '',
        formattedAddress: '12th Main Road, Indiranagar, Bengaluru, Karnataka 560038',
        locality: 'Indiranagar',
        lat: '12.9719',
        lng: '77.6412',
        postalCode: '560038',
        tags: ['Home'],
        annotations: [],
        displayName: 'Home',
      },
      {
        ...bengaluru,
        id: 502,
        address: 'Tower B, Level 7',
        addressLine2: 'Ask for Meera at the desk',
        formattedAddress: 'Outer Ring Road, Bellandur, Bengaluru, Karnataka 560103',
        locality: 'Bellandur',
        lat: '12.9304',
        lng: '77.6784',
        postalCode: '560103',
        tags: ['Work'],
        annotations: [],
        displayName: 'Work',
      },
      {
        ...bengaluru,
        id: 503,
        address: 'Flat 3, Gulmohar Apartments',
        addressLine2: '',
        formattedAddress: 'Temple Street, Malleshwaram, Bengaluru, Karnataka 560003',
        locality: 'Malleshwaram',
        lat: '13.0035',
        lng: '77.5710',
        postalCode: '560003',
        tags: ['Friends and Family'],
        annotations: [],
        displayName: 'Amma’s house',
      },
    ],
    follows: [
      'kiln-and-co',
      'indigo-thread',
      'bombay-botanics',
      'mithai-ghar',
      'tara-jewels',
      'om-with-ananya',
      'paper-boat-press',
      'hilltop-coffee',
      'khilona-works',
      'monsoon-mercantile',
    ],
    orders: [
      {
        id: '730412',
        shop: 'kiln-and-co',
        product: 0,
        quantity: 2,
        status: 'ACTIVE',
        subStatus: 'IN_TRANSIT',
        daysAgo: 2,
      },
      {
        id: '730388',
        shop: 'om-with-ananya',
        product: 0,
        quantity: 1,
        status: 'ACTIVE',
        subStatus: 'ACCEPTED',
        daysAgo: 3,
        appointmentLink: 'https://meet.example/om-ananya',
      },
      {
        id: '730251',
        shop: 'paper-boat-press',
        product: 3,
        quantity: 1,
        status: 'DELIVERED',
        subStatus: 'DELIVERED',
        daysAgo: 9,
      },
      {
        id: '729904',
        shop: 'mithai-ghar',
        product: 1,
        quantity: 1,
        status: 'CANCELLED',
        subStatus: 'CANCELLED_SELLER',
        daysAgo: 34,
        cancellationReason: 'ITEMS_OUT_OF_STOCK',
      },
    ],
  },
  {
    id: 'arjun',
    userId: '1002',
    token: 'token-arjun',
    name: 'Arjun Rao',
    mobile: '9123456780',
    email: 'arjun.rao@example.com',
    addresses: [],
    follows: [],
    orders: [],
  },
];
