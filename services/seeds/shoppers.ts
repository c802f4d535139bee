import type { Address } from '../consumer/shoppers.ts';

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
  },
  {
    id: 'kavita',
    userId: '1003',
    token: 'token-kavita',
    name: 'Kavita Nair',
    mobile: '9765432100',
    email: 'kavita.nair@example.com',
    addresses: [
      {
        id: 511,
        address: '7, Coconut Grove',
        addressLine2: '',
        formattedAddress: 'Panampilly Nagar, Kochi, Kerala 682036',
        locality: 'Panampilly Nagar',
        city: 'Kochi',
        state: 'Kerala',
        country: 'India',
        lat: '9.9591',
        lng: '76.2946',
        postalCode: '682036',
        tags: ['Home'],
        annotations: [],
        displayName: 'Home',
      },
    ],
    follows: ['kiln-and-co'],
  },
];
