import { distanceFromRestaurant } from './distanceFromRestaurant';

const here = { gpsLat: 12.9719, gpsLong: 77.6412 };

it.each([
  ['a kilometre north', here, '12.9809,77.6412', 1],
  ['texts of the host', { gpsLat: '12.9719', gpsLong: '77.6412' }, '12.9809, 77.6412 ', 1],
  ['the restaurant itself', here, '12.9719,77.6412', undefined],
  ['no longitude', { gpsLat: 12.9719 }, '12.9809,77.6412', undefined],
  ['no comma', here, '12.9809', undefined],
  ['letters', here, 'north,east', undefined],
  ['no restaurant', here, null, undefined],
])('%s', (_, gps, restaurant, kilometres) => {
  const distance = distanceFromRestaurant(gps, restaurant);
  if (kilometres === undefined) expect(distance).toBeUndefined();
  else expect(distance).toBeCloseTo(kilometres, 2);
});
