import { reverseGeocodeApi } from './locationService';

type Point = { latitude: number; longitude: number; baseUrl: string };

/** The address at a point on the map; unknown parts are empty. */
export type AddressDetails = {
  locationTitle: string;
  streetAddress: string;
  locality: string;
  city: string;
  stateValue: string;
  country: string;
  postalCode: string;
};

const NO_TITLE = 'Set Location';

export async function getAddressDetails({ latitude, longitude, baseUrl }: Point): Promise<AddressDetails> {
  const { data } = await reverseGeocodeApi(latitude, longitude, { baseUrl });
  const [place] = data;
  const parts = new Map(
    place?.address_components?.filter(Boolean).map(({ types, long_name }) => [types?.[0], long_name]),
  );
  const part = (type: string) => parts.get(type) ?? '';
  return {
    locationTitle: part('premise') || part('sublocality') || NO_TITLE,
    streetAddress: place?.formatted_address ?? '',
    locality: part('locality'),
    city: part('city'),
    stateValue: part('state'),
    country: part('country'),
    postalCode: part('postal_code'),
  };
}
