export type Place = {
  id: string;
  latitude: number;
  longitude: number;
  areaName: string;
  city: string;
  postalCode: string;
};

export const PLACES: Place[] = [
  {
    id: 'indiranagar',
    latitude: 12.9719,
    longitude: 77.6412,
    areaName: 'Indiranagar',
    city: 'Bengaluru',
    postalCode: '560038',
  },
  {
    id: 'bandra',
    latitude: 19.0596,
    longitude: 72.8295,
    areaName: 'Bandra West',
    city: 'Mumbai',
    postalCode: '400050',
  },
  {
    id: 'hauz-khas',
    latitude: 28.5494,
    longitude: 77.2001,
    areaName: 'Hauz Khas',
    city: 'Delhi',
    postalCode: '110016',
  },
];
