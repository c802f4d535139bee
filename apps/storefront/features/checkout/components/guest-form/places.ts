import {
  DefaultMapEndpoint,
  fetchGeocodeApi,
  fetchLocationsApi,
  type GeocodedPlace,
} from '@storefront/features/address/data/locationService';

const SERVICE = { baseUrl: DefaultMapEndpoint };

function firstOf<Item>(found: readonly Item[] | undefined): Item {
  const [first] = found ?? [];
  if (!first) throw new Error('invalid address');
  return first;
}

/** Places that match a text; fails when there is none. */
export async function getAddressPredictionsFromInput(text: string) {
  const { data = [] } = await fetchLocationsApi(text, SERVICE);
  firstOf(data);
  return data;
}

export const getAddressFromPlaceId = async (placeId: string): Promise<GeocodedPlace> =>
  firstOf((await fetchGeocodeApi(placeId, SERVICE)).data);

export async function getLatLngFromAddress(text: string) {
  const { place_id } = firstOf(await getAddressPredictionsFromInput(text));
  return (await getAddressFromPlaceId(place_id)).geometry?.location;
}
