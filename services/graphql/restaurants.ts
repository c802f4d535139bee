/** The dishes that the media service can draw; a restaurant's pictures show those on its menu. */
export type Dish =
  | 'thali'
  | 'curry'
  | 'biryani'
  | 'kebabs'
  | 'dosa'
  | 'seafood'
  | 'noodles'
  | 'dumplings'
  | 'sushi'
  | 'pizza'
  | 'pasta'
  | 'burger'
  | 'salad'
  | 'drinks'
  | 'coffee'
  | 'dessert';

export type City = 'Bengaluru' | 'Mumbai';

export type Restaurant = {
  id: string;
  name: string;
  city: City;
  locality: string;
  latitude: number;
  longitude: number;
  cuisines: string[];
  dishes: Dish[];
  costForTwo: number;
  rating: number;
  ratings: number;
  /** The discount on a bill that is paid in the app, in percent. */
  discount: number;
  highlights: string[];
  isVegetarian: boolean;
  isMembersOnly: boolean;
  isPromoted: boolean;
};

type Localities = Record<string, readonly [city: City, latitude: number, longitude: number]>;

const LOCALITIES = {
  Indiranagar: ['Bengaluru', 12.9719, 77.6412],
  Koramangala: ['Bengaluru', 12.9352, 77.6245],
  'HSR Layout': ['Bengaluru', 12.9116, 77.6389],
  'Church Street': ['Bengaluru', 12.9753, 77.6046],
  'Lavelle Road': ['Bengaluru', 12.9707, 77.5986],
  Jayanagar: ['Bengaluru', 12.9299, 77.5826],
  Malleshwaram: ['Bengaluru', 13.0035, 77.571],
  Whitefield: ['Bengaluru', 12.9698, 77.7499],
  'Bandra West': ['Mumbai', 19.0596, 72.8295],
  'Lower Parel': ['Mumbai', 18.9977, 72.8302],
  Colaba: ['Mumbai', 18.9147, 72.8277],
  Juhu: ['Mumbai', 19.1075, 72.8263],
} as const satisfies Localities;

type Locality = keyof typeof LOCALITIES;
type Mark = 'veg' | 'members' | 'ad';

type Row = [
  name: string,
  locality: Locality,
  cuisines: string[],
  dishes: Dish[],
  costForTwo: number,
  rating: number,
  ratings: number,
  discount: number,
  highlights: string[],
  ...marks: Mark[],
];

// biome-ignore format: one restaurant a line reads as the table it is
const ROWS: Row[] = [
  ['Tamarind Courtyard', 'Indiranagar', ['South Indian', 'Seafood'], ['seafood', 'curry', 'dosa'], 1600, 4.5, 8200, 25, ['Courtyard seating', 'Live music', 'Pet friendly'], 'ad'],
  ['The Salted Lime', 'Indiranagar', ['Asian', 'Cocktails'], ['dumplings', 'drinks', 'noodles'], 2200, 4.3, 5400, 20, ['Rooftop', 'Craft cocktails', 'DJ nights'], 'members'],
  ['Kasoori Rasoi', 'Indiranagar', ['North Indian', 'Mughlai'], ['curry', 'kebabs', 'biryani'], 1400, 4.4, 11300, 30, ['Family style', 'Valet parking']],
  ['Paper Crane Ramen Bar', 'Indiranagar', ['Japanese', 'Ramen'], ['noodles', 'sushi', 'dumplings'], 1500, 4.6, 3900, 15, ['Open kitchen', 'Counter seating']],
  ['Fig & Fennel', 'Indiranagar', ['Continental', 'Mediterranean'], ['salad', 'pasta', 'dessert'], 1800, 4.2, 2700, 20, ['All-day breakfast', 'Garden seating', 'Wi-Fi']],
  ['Nonna on 12th', 'Indiranagar', ['Italian', 'Pizza'], ['pizza', 'pasta', 'dessert'], 1700, 4.5, 6600, 15, ['Wood-fired oven', 'Wine list']],
  ['Dum & Deg', 'Koramangala', ['Biryani', 'Hyderabadi'], ['biryani', 'kebabs', 'curry'], 900, 4.3, 15800, 20, ['Quick service', 'Home delivery'], 'ad'],
  ['Monsoon Table', 'Koramangala', ['Modern Indian'], ['curry', 'dessert', 'drinks'], 2400, 4.7, 4100, 25, ['Chef’s table', 'Tasting menu', 'Sommelier'], 'members'],
  ['Gully Wok', 'Koramangala', ['Chinese', 'Indo-Chinese'], ['noodles', 'dumplings'], 800, 4.1, 9300, 30, ['Late night', 'Quick service']],
  ['Third Lane Burgers', 'Koramangala', ['American', 'Burgers'], ['burger', 'drinks', 'salad'], 900, 4.2, 7100, 20, ['Craft sodas', 'Board games']],
  ['Malabar Post', 'Koramangala', ['Kerala', 'Seafood'], ['seafood', 'curry', 'biryani'], 1100, 4.4, 6900, 25, ['Sadya on Sundays', 'Family style']],
  ['The Brass Tiffin', 'Jayanagar', ['South Indian', 'Thali'], ['thali', 'dosa', 'coffee'], 600, 4.5, 18400, 10, ['Pure veg', 'Since 1968'], 'veg'],
  ['Udaya Darshini', 'Jayanagar', ['South Indian'], ['dosa', 'coffee', 'thali'], 350, 4.4, 21500, 10, ['Pure veg', 'Breakfast from 6'], 'veg'],
  ['Sunday Pancake Club', 'Jayanagar', ['Café', 'Desserts'], ['dessert', 'coffee', 'salad'], 700, 4.1, 2300, 20, ['All-day breakfast', 'Kids’ corner']],
  ['Ember & Oak', 'Lavelle Road', ['Grill', 'Steakhouse'], ['kebabs', 'burger', 'drinks'], 2800, 4.5, 3700, 20, ['Live grill', 'Valet parking', 'Private dining'], 'members'],
  ['Bombay Verandah', 'Lavelle Road', ['Parsi', 'Street food'], ['curry', 'burger', 'coffee'], 1300, 4.3, 4400, 25, ['Heritage house', 'Garden seating']],
  ['Saffron Ledger', 'Lavelle Road', ['Awadhi', 'Mughlai'], ['biryani', 'kebabs', 'curry'], 2100, 4.6, 5200, 15, ['Live ghazals', 'Valet parking']],
  ['Hop Yard Brewing', 'Church Street', ['Pub food', 'Brewery'], ['drinks', 'burger', 'pizza'], 1900, 4.2, 12700, 20, ['Microbrewery', 'Live sports', 'DJ nights'], 'ad'],
  ['Cardamom Library', 'Church Street', ['Café', 'Continental'], ['coffee', 'salad', 'dessert'], 800, 4.4, 3300, 15, ['Reading room', 'Wi-Fi', 'Pour-over bar']],
  ['Little Yunnan', 'Church Street', ['Chinese', 'Asian'], ['dumplings', 'noodles', 'seafood'], 1400, 4.3, 2900, 25, ['Dim sum lunch', 'Family style']],
  ['Green Banana Leaf', 'Malleshwaram', ['Andhra', 'Thali'], ['thali', 'biryani', 'curry'], 700, 4.3, 13900, 15, ['Unlimited meals', 'Quick service']],
  ['Filter & Foam', 'Malleshwaram', ['Café', 'Bakery'], ['coffee', 'dessert'], 450, 4.5, 5100, 10, ['Roasted in house', 'Pure veg'], 'veg'],
  ['Toddy Hollow', 'HSR Layout', ['Kerala', 'Bar'], ['seafood', 'drinks', 'curry'], 1200, 4.2, 4700, 30, ['Open air', 'Live music']],
  ['Rolling Pin Pizzeria', 'HSR Layout', ['Pizza', 'Italian'], ['pizza', 'salad', 'drinks'], 1000, 4.3, 6200, 25, ['Wood-fired oven', 'Pet friendly']],
  ['Millet Mood', 'HSR Layout', ['Healthy food', 'Salads'], ['salad', 'thali', 'drinks'], 650, 4.0, 1800, 20, ['Pure veg', 'Calorie counts'], 'veg'],
  ['Skyline Nine', 'Whitefield', ['Continental', 'Asian'], ['sushi', 'drinks', 'pasta'], 2600, 4.4, 8800, 20, ['Rooftop', 'Skyline view', 'Live music'], 'members'],
  ['Punjab Junction 63', 'Whitefield', ['North Indian', 'Punjabi'], ['curry', 'kebabs', 'thali'], 1100, 4.2, 10400, 30, ['Family style', 'Buffet lunch']],
  ['Sea Biscuit Social', 'Bandra West', ['Seafood', 'Coastal'], ['seafood', 'drinks', 'curry'], 2000, 4.5, 7600, 20, ['Sea view', 'Live music'], 'ad'],
  ['Carter & Clove', 'Bandra West', ['Modern Indian', 'Bar'], ['curry', 'drinks', 'kebabs'], 2600, 4.6, 5800, 25, ['Tasting menu', 'Craft cocktails'], 'members'],
  ['Pali Dough Co.', 'Bandra West', ['Bakery', 'Café'], ['pizza', 'coffee', 'dessert'], 900, 4.4, 4900, 15, ['Sourdough', 'Pet friendly']],
  ['Miso Pretty', 'Bandra West', ['Japanese', 'Sushi'], ['sushi', 'noodles', 'dumplings'], 2300, 4.5, 3600, 15, ['Omakase on Fridays', 'Counter seating']],
  ['Bhindi Bazaar Kitchen', 'Bandra West', ['Mughlai', 'Kebabs'], ['kebabs', 'biryani', 'curry'], 1000, 4.3, 9900, 25, ['Late night', 'Family style']],
  ['Mill No. 7', 'Lower Parel', ['Brewery', 'American'], ['burger', 'drinks', 'pizza'], 2100, 4.2, 11900, 20, ['Microbrewery', 'Live sports']],
  ['Lantern Row', 'Lower Parel', ['Pan-Asian'], ['dumplings', 'sushi', 'noodles'], 2400, 4.4, 6300, 30, ['Dim sum lunch', 'Private dining']],
  ['Rasa Ledger', 'Lower Parel', ['Regional Indian', 'Thali'], ['thali', 'curry', 'dessert'], 1500, 4.5, 4200, 20, ['Unlimited meals', 'Pure veg'], 'veg'],
  ['Harbour Light Café', 'Colaba', ['Café', 'Continental'], ['coffee', 'pasta', 'burger'], 1300, 4.3, 14200, 15, ['Since 1951', 'Sea view']],
  ['The Gilded Fork', 'Colaba', ['European', 'Fine dining'], ['pasta', 'dessert', 'seafood'], 3800, 4.7, 2600, 15, ['Sommelier', 'Dress code', 'Valet parking'], 'members'],
  ['Irani Corner 1934', 'Colaba', ['Parsi', 'Irani café'], ['coffee', 'curry', 'dessert'], 600, 4.5, 16700, 10, ['Since 1934', 'Breakfast from 7']],
  ['Juhu Tide Shack', 'Juhu', ['Coastal', 'Street food'], ['seafood', 'drinks', 'burger'], 1200, 4.1, 8100, 25, ['Open air', 'Sea view']],
  ['Soul Leaf', 'Juhu', ['Vegan', 'Healthy food'], ['salad', 'dessert', 'coffee'], 1100, 4.3, 2100, 20, ['Pure veg', 'Garden seating'], 'veg'],
];

export const RESTAURANTS: Restaurant[] = ROWS.map((row, at) => {
  const [name, locality, cuisines, dishes, costForTwo, rating, ratings, discount, highlights, ...marks] = row;
  const [city, latitude, longitude] = LOCALITIES[locality];
  return {
    id: String(410_021 + at * 37),
    name,
    city,
    locality,
    // Spread over the neighbourhood, so that all distances differ.
    latitude: latitude + ((at % 5) - 2) * 0.0028,
    longitude: longitude + ((at % 7) - 3) * 0.0021,
    cuisines,
    dishes,
    costForTwo,
    rating,
    ratings,
    discount,
    highlights,
    isVegetarian: marks.includes('veg'),
    isMembersOnly: marks.includes('members'),
    isPromoted: marks.includes('ad'),
  };
});

const byId = new Map(RESTAURANTS.map(restaurant => [restaurant.id, restaurant]));

export const restaurantOf = (id: unknown) => byId.get(String(id));

export type Place = { latitude: number; longitude: number };

const KM_PER_DEGREE = 111.2;
/** The distance from a city within which the app is available. */
const REACH_KM = 60;

export function distanceKm(from: Place, to: Place) {
  const north = (to.latitude - from.latitude) * KM_PER_DEGREE;
  const east = (to.longitude - from.longitude) * KM_PER_DEGREE * Math.cos((from.latitude * Math.PI) / 180);
  return Math.hypot(north, east);
}

/** The restaurants of the city around a location, nearest first. */
export function restaurantsNear(place: Place) {
  return RESTAURANTS.map(restaurant => ({ restaurant, km: distanceKm(place, restaurant) }))
    .filter(({ km }) => km <= REACH_KM)
    .sort((one, other) => one.km - other.km)
    .map(({ restaurant }) => restaurant);
}
