import { useIsShown } from '@platform/useIsShown';
import { useOnMount } from '@platform/useOnMount';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { textStyle } from '@storefront/design/text/textStyle';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { FormInput } from '@storefront/ui-kit/forms/FormInput';
import { removeSpaces } from '@storefront/ui-kit/forms/removeSpaces';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { OverlayLoader } from '@storefront/ui-kit/widgets/OverlayLoader';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, Keyboard, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  fetchGeocodeApi,
  fetchLocationsApi,
  GEOCODE_FAILURE,
  type PlacePrediction,
} from '../data/locationService';
import { useAddressContext } from './AddressContext';
import { EMPTY_RESULT_TEXT, SEARCH_LOCATION_CONSTS } from './constants';
import { LocationPermissionModal } from './LocationPermissionModal';
import { useMapEndpointContext } from './MapEndpointContext';
import { type OnError, textOf, useLocate } from './useLocate';

type Props = {
  /** Called once the chosen place's position is in the address in progress. */
  onPressCTA: () => void;
  onMount?: () => void;
  onError?: OnError;
  onLocateMePress?: () => void;
  placeholder?: string;
  /** The text to begin with, for a host that unmounts the step while a later one shows. */
  initialText?: string;
  onSearch?: (text: string) => void;
};

/** Finds a place by its name, or by the phone's position. */
export function SearchLocation({
  onPressCTA,
  onMount,
  onError,
  onLocateMePress,
  placeholder,
  initialText = '',
  onSearch,
}: Props) {
  const { value } = useTheme();
  const { updateState } = useAddressContext();
  const { mapEndpoint: baseUrl } = useMapEndpointContext();
  const isShown = useIsShown();
  const [text, setText] = useState(initialText);
  const predictions = usePredictions(text, onError);
  useOnMount(() => onMount?.());

  const take = (lat: number, lng: number) => {
    updateState({ lat: String(lat), lng: String(lng) });
    onPressCTA();
  };

  const [choose, isChoosing] = useRun(async (placeId: string) => {
    try {
      const { data } = await fetchGeocodeApi(placeId, { baseUrl });
      if (!isShown()) return;
      const location = data?.[0]?.geometry?.location;
      if (location) take(location.lat, location.lng);
      else onError?.(GEOCODE_FAILURE);
    } catch (failure) {
      if (isShown()) onError?.(textOf(failure));
    }
  });

  const { locate, isLocating, modal } = useLocate({
    onLocateMePress,
    onFound: ({ latitude, longitude }) => take(latitude, longitude),
    onError,
  });

  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={Keyboard.dismiss}
      style={[styles.screen, { backgroundColor: value['color-background-primary'] }]}
    >
      <View style={styles.controls}>
        <Search
          placeholderText={placeholder || SEARCH_LOCATION_CONSTS.INPUT_PLACEHOLDER}
          text={text}
          onChangeText={typed => {
            setText(typed);
            onSearch?.(typed);
          }}
        />
        <DashBorderLine type="solid" borderColor={value['color-basic-15']} style={styles.line} />
        <AutoLocate locateMeText={SEARCH_LOCATION_CONSTS.LOCATE_ME_TEXT} handleCTA={locate} />
      </View>
      {predictions?.length === 0 && <EmptySearchResultScreen />}
      {!!predictions?.length && (
        <>
          <View style={[styles.strip, { backgroundColor: value['color-basic-5'] }]} />
          <Result predictions={predictions} handleSearchResultCTA={choose} />
        </>
      )}
      <LocationPermissionModal {...modal} />
      <OverlayLoader visible={isChoosing || isLocating} />
    </Pressable>
  );
}

/** The places for the text once the shopper pauses; none for a blank text. */
function usePredictions(text: string, onError?: OnError) {
  const { mapEndpoint: baseUrl } = useMapEndpointContext();
  const [predictions, setPredictions] = useState<PlacePrediction[]>();
  const fail = useEffectEvent((failure: unknown) => onError?.(textOf(failure)));

  useEffect(() => {
    let isWanted = true;
    const timer = setTimeout(async () => {
      if (!removeSpaces(text)) return setPredictions(undefined);
      try {
        const { data } = await fetchLocationsApi(text, { baseUrl });
        if (isWanted) setPredictions(data);
      } catch (failure) {
        if (isWanted) fail(failure);
      }
    }, SEARCH_LOCATION_CONSTS.DEBOUNCE_TIME);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [text, baseUrl]);

  return predictions;
}

type SearchProps = { placeholderText: string; text: string; onChangeText: (text: string) => void };

function Search({ placeholderText, text, onChangeText }: SearchProps) {
  const { value } = useTheme();
  return (
    // In a browser, the page would hear of a press on the field, too, and take the focus away again.
    <Pressable accessible={false} tabIndex={-1} onPress={() => {}}>
      <FormInput
        name="search-location"
        autoFocus
        spellCheck={false}
        autoCorrect={false}
        placeholder={placeholderText}
        placeholderTextColor={value['color-basic-60']}
        accessoryLeft={
          <SvgIcon
            icon="Magnifier"
            height={18}
            color="color-primary"
            accessible
            accessibilityLabel="Search"
          />
        }
        textStyle={[textStyle('s3'), { color: value['color-basic-100'] }]}
        value={text}
        onChangeText={onChangeText}
      />
    </Pressable>
  );
}

function AutoLocate({ locateMeText, handleCTA }: { locateMeText: string; handleCTA: () => void }) {
  const { value } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      testID="locate-me-test-btn"
      onPress={handleCTA}
      style={[styles.locate, { backgroundColor: value.primary_Sub }]}
    >
      <View style={[styles.tile, { backgroundColor: value.primary }]}>
        <SvgIcon
          icon="LocateMe"
          width={22}
          height={22}
          color="color-background-primary"
          accessible
          accessibilityLabel="Current Location Icon"
        />
      </View>
      <Text category="s3" weight="regular" color="primary" style={styles.locateText}>
        {locateMeText}
      </Text>
    </Pressable>
  );
}

function EmptySearchResultScreen() {
  const { width } = useWindowDimensions();
  return (
    <Text
      category="s3"
      weight="regular"
      color="color-basic-60"
      numberOfLines={2}
      style={[styles.empty, { marginTop: width / 2 }]}
    >
      {EMPTY_RESULT_TEXT}
    </Text>
  );
}

type ResultProps = { predictions: PlacePrediction[]; handleSearchResultCTA: (placeId: string) => void };

function Result({ predictions, handleSearchResultCTA }: ResultProps) {
  const { value } = useTheme();
  const shade = value['color-basic-5'];
  return (
    <FlatList
      data={predictions}
      keyExtractor={({ place_id }) => place_id}
      bounces={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      renderItem={({ item: { place_id, structured_formatting: texts }, index }) => (
        <Pressable
          accessibilityRole="button"
          testID={place_id}
          onPress={() => handleSearchResultCTA(place_id)}
          style={({ pressed }) => [
            styles.result,
            index < predictions.length - 1 && { borderBottomWidth: 1, borderBottomColor: shade },
            pressed && { backgroundColor: shade },
          ]}
        >
          <Text category="b2" weight="bold">
            {texts?.main_text}
          </Text>
          <Text category="b3" weight="medium" color="color-basic-60">
            {texts?.secondary_text}
          </Text>
        </Pressable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  controls: { padding: 16 },
  line: { marginTop: 16, marginBottom: 16 },
  locate: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 8, borderRadius: 8 },
  locateText: { flexShrink: 1 },
  tile: { padding: 5, borderRadius: 6 },
  strip: { height: 8 },
  empty: { paddingHorizontal: 32, textAlign: 'center' },
  result: { gap: 2, paddingHorizontal: 16, paddingVertical: 12 },
});
