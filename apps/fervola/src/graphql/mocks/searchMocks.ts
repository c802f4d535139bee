import { dishPicture, link, memberOffer, offer, photo, points } from './samples';

const cuisine = (name: string, dish: string, additionalInfo: string) => ({
  type: 'Cuisine',
  id: name,
  name,
  imageId: dishPicture(dish, name),
  location: null,
  rating: null,
  additionalInfo,
  cta: link(`exploration/cuisine/${name}`),
});

export const searchSuggestionsMock = {
  searchSuggestions: () => ({
    type: null,
    data: [
      cuisine('Pizza', 'pizza', '12 restaurants'),
      cuisine('Seafood', 'seafood', '8 restaurants'),
      {
        type: 'Restaurant',
        id: '410021',
        name: 'Harbour Lamp',
        imageId: null,
        location: 'Indiranagar',
        rating: '4',
        additionalInfo: null,
        distance: '1.2',
        offerInfo: 'Flat 20% off',
        loyaltyInfo: 'Members save 10% more',
        yelvoExclusiveStr: null,
        cta: link('exploration/restaurant/410021'),
      },
      {
        type: 'Restaurant',
        id: '410022',
        name: 'The Copper Ladle',
        imageId: dishPicture('curry', '410022'),
        location: 'Koramangala',
        rating: '5',
        additionalInfo: null,
        distance: '3.4',
        offerInfo: 'Flat 15% off',
        loyaltyInfo: null,
        yelvoExclusiveStr: 'For members',
        cta: link('exploration/restaurant/410022'),
      },
    ],
  }),
};

function found(id: string, name: string | null, dish: string, more: object = {}) {
  return {
    __typename: 'MervanYelvoRestaurant',
    type: 'MervanYelvoRestaurant',
    styles: {},
    data: {
      info: {
        id,
        name,
        costForTwo: '₹1,400 for two',
        cuisines: ['Italian', 'Pizza'],
        locality: 'Indiranagar',
        locationInfo: { distanceString: '1.2 km' },
        mediaFiles: ['a', 'b', 'c', 'd', 'e'].map(seed => photo(dish, `${id}${seed}`)),
        rating: { value: '4.3', countDescription: '2K+ ratings' },
        acceleratedTag: null,
        ribbon: [],
        vendorHighlights: [],
        offerInfoV2: null,
        offerInfoV3: null,
        ...more,
      },
      cta: link(`details/${id}`),
    },
  };
}

export const searchExplorationMock = {
  searchExploration: () => ({
    data: [
      found('410021', 'Harbour Lamp', 'pizza', {
        offerInfoV2: {
          yelvoExclusive: null,
          vendorOffer: memberOffer('FLAT 20% OFF'),
          extraOffer: memberOffer('+ Extra 10% off'),
          customerOffer: offer('Additional offers'),
          otherOffers: null,
        },
      }),
      { __typename: 'HeaderTitle', type: 'HeaderTitle', data: { title: 'Similar restaurants' } },
      found('410022', 'The Copper Ladle', 'curry'),
      found('410023', null, 'salad'),
      found('410024', null, 'dessert'),
    ],
    pageOffset: null,
  }),
};

const nearby = (id: string, name: string, dish: string) => ({
  id,
  name,
  locality: 'Indiranagar',
  rating: { value: '4.2', countDescription: '800 ratings' },
  locationInfo: { distanceString: '0.8 km' },
  offerInfoV2: { vendorOffer: offer('FLAT 15% OFF') },
  mediaFiles: [photo(dish, id)],
  cta: link(`pay/${id}`, 'Pay Bill'),
});

const DISHES = ['pizza', 'curry', 'salad', 'dessert', 'noodles', 'burger', 'seafood', 'coffee'];

export const preSearchLandingMock = {
  preSearchLanding: () => ({
    data: [
      {
        __typename: 'GridWidget_NearByMervanYelvoRestaurants',
        type: 'GridWidget_NearByMervanYelvoRestaurants',
        data: {
          header: { title: 'Close to you' },
          showMore: false,
          restaurants: [
            nearby('410021', 'Harbour Lamp', 'pizza'),
            nearby('410022', 'The Copper Ladle', 'curry'),
            nearby('410023', 'Room for Pudding', 'dessert'),
          ],
        },
      },
      {
        __typename: 'GridWidget_ImageInfoLayoutCard',
        type: 'GridWidget_ImageInfoLayoutCard',
        data: {
          showMore: false,
          layout: { rows: 2, columns: 4 },
          layoutStyle: null,
          header: { title: 'Popular dishes', imageId: null },
          data: DISHES.map(dish => ({
            id: dish,
            imageId: dishPicture(dish, 'cuisine'),
            action: link(`exploration/cuisine/${dish}`, dish),
            entityCountDescription: null,
          })),
          style: points(83, 83),
        },
      },
    ],
  }),
};
