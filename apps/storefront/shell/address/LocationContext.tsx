import { type ReactNode, use, useState } from 'react';
import { createContext } from '../createContext';
import { type HostHeaders, headerText } from '../host/hostHeaders';

export type Location = { lat: string; lng: string };

/** The shopper's location at the start, from the host; null when it is unknown. */
export const LocationContext = createContext<Location | null>(null);

export function locationIn(headers: HostHeaders | null): Location | null {
  const lat = headerText(headers, 'lat');
  const lng = headerText(headers, 'lng');
  return lat && lng ? { lat, lng } : null;
}

export const useLocationContext = () => use(LocationContext);

type Props = { headers: HostHeaders | null; children: ReactNode };

export function LocationContextProvider({ headers, children }: Props) {
  const [location] = useState(() => locationIn(headers));
  return <LocationContext.Provider value={location}>{children}</LocationContext.Provider>;
}
