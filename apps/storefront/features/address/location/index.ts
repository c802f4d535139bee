/**
 * Everything needed to find a place and make an address of it: the service's client, the steps, and their
 * shared state.
 */
export { removeSpaces } from '@storefront/ui-kit/forms/removeSpaces';
export { getAddressDetails } from '../data/getAddressDetails';
export {
  DefaultMapEndpoint,
  fetchGeocodeApi,
  fetchLocationsApi,
  reverseGeocodeApi,
} from '../data/locationService';
export { AddressContext, AddressContextProvider, useAddressContext } from './AddressContext';
export { AddressForm } from './AddressForm';
export { autoLocate } from './autoLocate';
export {
  ADDRESS_FORM_CONSTS,
  EMPTY_RESULT_TEXT,
  MAP_VIEW_CONSTS,
  PLATFORM,
  SEARCH_LOCATION_CONSTS,
} from './constants';
export { DorivMapView } from './DorivMapView';
export { EmptyFunction } from './EmptyFunction';
export { GoogleMap } from './GoogleMap';
export { LocationPermissionModal } from './LocationPermissionModal';
export { MapAddressPill } from './MapAddressPill';
export { MapEndpointContext, MapEndpointContextProvider, useMapEndpointContext } from './MapEndpointContext';
export { SearchLocation } from './SearchLocation';
export { useAddressData } from './useAddressData';
