import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, useContext, useMemo, useState } from 'react';
import { DefaultMapEndpoint } from '../data/locationService';
import { EmptyFunction } from './EmptyFunction';

export const MapEndpointContext = createContext<{
  mapEndpoint: string;
  updateMapEndpoint: (mapEndpoint: string) => void;
}>({ mapEndpoint: DefaultMapEndpoint, updateMapEndpoint: EmptyFunction });

export const useMapEndpointContext = () => useContext(MapEndpointContext);

type Props = {
  /** Only the first value counts. */
  mapEndpoint?: string;
  children: ReactNode;
};

/** Sets the service that the steps ask for places. */
export function MapEndpointContextProvider({ mapEndpoint: given = DefaultMapEndpoint, children }: Props) {
  const [mapEndpoint, updateMapEndpoint] = useState(given);
  const value = useMemo(() => ({ mapEndpoint, updateMapEndpoint }), [mapEndpoint]);
  return <MapEndpointContext.Provider value={value}>{children}</MapEndpointContext.Provider>;
}
