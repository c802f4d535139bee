import { Surface } from '@storefront/design/layout/Surface';
import { Text } from '@storefront/design/text/Text';
import type { GeocodedPlace, PlacePrediction } from '@storefront/features/address/data/locationService';
import { type RefObject, useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, type TextInputInstance } from 'react-native';
import { getAddressFromPlaceId, getAddressPredictionsFromInput } from './places';

export type PlaceDetails = { city: string; state: string; pincode: string; lat: number; lng: number };

type Props = {
  /** The text in the field. */
  address: string;
  addressInputRef: RefObject<TextInputInstance | null>;
  handleAddress: (address: string) => void;
  /** Called later with further details of a chosen address; never, if they can't be loaded. */
  handleDetails: (address: string, details: PlaceDetails) => void;
};

const LEAST_LENGTH = 3;
const WAIT_MS = 250;

/** Suggestions below an address field: places that match its text. */
export function AutoCompleteAddress({ address, addressInputRef, handleAddress, handleDetails }: Props) {
  const [known, setKnown] = useState(address);
  const [places, setPlaces] = useState<PlacePrediction[]>([]);
  const isActive = address.length >= LEAST_LENGTH && address !== known;

  useEffect(() => {
    if (!isActive || isAutoFilled(addressInputRef.current)) return setPlaces([]);
    let isCurrent = true;
    const timer = setTimeout(async () => {
      const found = await getAddressPredictionsFromInput(address).catch(() => []);
      if (isCurrent) setPlaces(found);
    }, WAIT_MS);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [address, isActive, addressInputRef]);

  if (!isActive || !places.length) return null;

  const pick = async ({ place_id, description = '' }: PlacePrediction) => {
    setKnown(description);
    setPlaces([]);
    handleAddress(description);
    const place = await getAddressFromPlaceId(place_id).catch(() => null);
    if (place) handleDetails(description, readPlace(place));
  };
  return (
    <Surface elevation={8} style={styles.list}>
      <ScrollView keyboardShouldPersistTaps="handled" nestedScrollEnabled>
        {places.map(place => (
          <Pressable
            key={place.place_id}
            accessibilityRole="button"
            onPress={() => pick(place)}
            style={styles.row}
          >
            <Text category="b2" numberOfLines={1}>
              <Marked text={place.description} typed={address} />
            </Text>
          </Pressable>
        ))}
      </ScrollView>
    </Surface>
  );
}

/** The browser has filled in a whole address. */
const isAutoFilled = (field: unknown) => (field as Partial<Element> | null)?.matches?.(':-webkit-autofill');

function readPlace({ address_components, geometry }: GeocodedPlace): PlaceDetails {
  const part = (type: string) => address_components?.find(({ types }) => types[0] === type)?.long_name ?? '';
  const { lat = 0, lng = 0 } = geometry?.location ?? {};
  return { city: part('city'), state: part('state'), pincode: part('postal_code'), lat, lng };
}

/** A suggestion with the typed text highlighted. */
const Marked = ({ text, typed }: { text: string; typed: string }) =>
  text.split(typed).map((rest, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: pieces have no other identity
    <Text key={index} category="b2" color="color-basic-60">
      {index > 0 && (
        <Text category="b2" weight="bold" color="color-basic-100">
          {typed}
        </Text>
      )}
      {rest}
    </Text>
  ));

const styles = StyleSheet.create({
  list: { position: 'absolute', top: 88, left: 0, right: 0, maxHeight: 240, borderRadius: 16 },
  row: { paddingHorizontal: 16, paddingVertical: 12 },
});
