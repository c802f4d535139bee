/** A part of a town, with its streets. */
export type AreaSeed = {
  id: string;
  name: string;
  city: string;
  state: string;
  /** Missing where the post office has given none. */
  postalCode?: string;
  lat: number;
  lng: number;
  /** The streets from west to east, then those from south to north; the names repeat further away. */
  across: readonly string[];
  down: readonly string[];
  /** Well-known buildings, each some blocks north and east of the centre. */
  houses: readonly { name: string; north: number; east: number }[];
};

export const AREAS: readonly AreaSeed[] = [
  {
    id: 'indiranagar',
    name: 'Indiranagar',
    city: 'Bengaluru',
    state: 'Karnataka',
    postalCode: '560038',
    lat: 12.9719,
    lng: 77.6412,
    across: ['6th Cross Road', '7th Cross Road', 'Gulmohar Lane', '5th Cross Road'],
    down: ['12th Main Road', '13th Main Road', '100 Feet Road', '11th Main Road'],
    houses: [
      { name: 'Neem House', north: 0.3, east: 0.4 },
      { name: 'Indiranagar Library', north: 1.5, east: -1.4 },
    ],
  },
  {
    id: 'bellandur',
    name: 'Bellandur',
    city: 'Bengaluru',
    state: 'Karnataka',
    postalCode: '560103',
    lat: 12.9304,
    lng: 77.6784,
    across: ['Outer Ring Road', 'Lake View Road', 'Orchard Lane'],
    down: ['Green Glen Road', 'Mill Street', 'Old Village Road'],
    houses: [{ name: 'Lakeside Towers', north: 0.4, east: 0.5 }],
  },
  {
    id: 'malleshwaram',
    name: 'Malleshwaram',
    city: 'Bengaluru',
    state: 'Karnataka',
    postalCode: '560003',
    lat: 13.0035,
    lng: 77.571,
    across: ['8th Cross Road', '9th Cross Road', '7th Cross Road'],
    down: ['Temple Street', 'Sampige Road', 'Margosa Road'],
    houses: [{ name: 'Gulmohar Apartments', north: 0.5, east: 0.4 }],
  },
  {
    id: 'bandra',
    name: 'Bandra West',
    city: 'Mumbai',
    state: 'Maharashtra',
    postalCode: '400050',
    lat: 19.0596,
    lng: 72.8295,
    across: ['Hill Road', 'Turner Road', 'Chapel Lane'],
    down: ['Carter Road', 'Pali Road', 'Bazaar Road'],
    houses: [{ name: 'Sea Breeze Apartments', north: 0.5, east: 0.5 }],
  },
  {
    id: 'hauz-khas',
    name: 'Hauz Khas',
    city: 'Delhi',
    state: 'Delhi',
    postalCode: '110016',
    lat: 28.5494,
    lng: 77.2001,
    across: ['Deer Park Road', 'Village Lane', 'Tank Road'],
    down: ['Aurobindo Marg', 'Market Road', 'School Lane'],
    houses: [{ name: 'Tombside Studios', north: 0.4, east: 0.4 }],
  },
  {
    id: 'long-names',
    name: 'Sri Kalyana Venkateswara Swamy Temple Extension, Second Stage',
    city: 'Thiruvananthapuram',
    state: 'Kerala',
    postalCode: '695001',
    lat: 8.5069,
    lng: 76.9569,
    across: ['Maharaja Chithira Thirunal Balarama Varma Memorial Road', 'East Fort Lane'],
    down: ['Old Sreekanteswaram Temple Tank Bund Road', 'West Gate Street'],
    houses: [{ name: 'Padmavilasam Heritage Homes and Serviced Residences', north: 0.5, east: 0.5 }],
  },
  {
    id: 'kudremukh',
    name: 'Kudremukh',
    city: 'Chikkamagaluru',
    state: 'Karnataka',
    lat: 13.2196,
    lng: 75.2508,
    across: ['Forest Road'],
    down: ['Ridge Track'],
    houses: [{ name: 'Forest Rest House', north: 0.4, east: 0.5 }],
  },
];
