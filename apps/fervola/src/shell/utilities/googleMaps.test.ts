import { Linking } from 'react-native';
import { openGoogleMaps, openGoogleMapsDistanceMode } from './googleMaps';

const olive = { lat: '19.0600', lng: 72.83 };
const home = { lat: 19.1, lng: 72.9 };

const PLACE = /\?q=19\.06,72\.83\(Olive%20%26%20Co\)$/;
const WAY = /origin=19\.1,72\.9&destination=19\.06,72\.83&travelmode=driving$/;
const openPlace = () => openGoogleMaps(olive.lat, olive.lng, 'Olive & Co');
const openWay = () => openGoogleMapsDistanceMode(olive, home, 'Olive & Co');

it.each([
  { name: 'a place', open: openPlace, canOpen: true, url: PLACE },
  { name: 'the way there', open: openWay, canOpen: true, url: WAY },
  { name: 'the place when the phone knows no way', open: openWay, canOpen: false, url: PLACE },
])('opens $name', async ({ open, canOpen, url }) => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(canOpen);
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue();
  await open();
  expect(openURL.mock.calls).toEqual([[expect.stringMatching(url)]]);
});
