import { HttpClient, type QueryParams } from '@platform/HttpClient';
import { AppConfig } from '@storefront/shell/AppConfig';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';

export type PlacePrediction = {
  place_id: string;
  /** The whole address in one line. */
  description: string;
  structured_formatting?: { main_text?: string; secondary_text?: string };
};

export type GeocodedPlace = {
  geometry?: { location?: { lat: number; lng: number } };
  formatted_address?: string;
  address_components?: { long_name: string; types: string[] }[];
};

type Service = { baseUrl: string };

const SEARCH_FAILURE = 'Sorry, unable to fetch the locations. Please try again in a few minutes';
export const GEOCODE_FAILURE = 'Sorry, unable to fetch the details. Please try again in a few minutes';

/** The service that finds places and addresses. */
export const DefaultMapEndpoint = isPlatform('web')
  ? AppConfig.CONSUMER_SERVICE_HOST
  : process.env.EXPO_PUBLIC_LOCATION_SERVICE_API_URL || 'https://places.doriv.example';

const client = new HttpClient();

/** Every failure reaches the caller as one text that can be shown. */
async function ask<Item>(endpoint: string, queryParams: QueryParams, failureText: string) {
  try {
    const { data } = await client.get<{ data: Item[] }>({ endpoint, queryParams });
    // An answer without a list throws here, and fails like any other.
    return { data: data.filter(Boolean) };
  } catch {
    return Promise.reject<never>(failureText);
  }
}

/** Finds places by name or street. */
export const fetchLocationsApi = (input: string, { baseUrl }: Service) =>
  ask<PlacePrediction>(
    `${baseUrl}${isPlatform('web') ? '/api/v1/locations/autocomplete' : '/place/autocomplete'}`,
    { input },
    SEARCH_FAILURE,
  );

const geocode = (baseUrl: string, onWeb: QueryParams, onPhone: QueryParams) =>
  isPlatform('web')
    ? ask<GeocodedPlace>(`${baseUrl}/api/v1/locations`, onWeb, GEOCODE_FAILURE)
    : ask<GeocodedPlace>(`${baseUrl}/address/recommend`, onPhone, GEOCODE_FAILURE);

/** Finds the address at a point. */
export const reverseGeocodeApi = (lat: number, lng: number, { baseUrl }: Service) =>
  geocode(baseUrl, { lat, lng }, { latlng: `${lat},${lng}` });

/** Finds the position of a place from the search. */
export const fetchGeocodeApi = (placeId: string, { baseUrl }: Service) =>
  geocode(baseUrl, { placeId }, { place_id: placeId });
