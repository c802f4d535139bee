import { useIsShown } from '@platform/useIsShown';
import { useNavigation } from '@react-navigation/native';
import { Button } from '@storefront/design/controls/Button';
import { ApiError } from '@storefront/shell/api/ApiError';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { VALID_PINCODE_LENGTH } from '@storefront/ui-kit/format/numbers';
import { Form, type FormHandle } from '@storefront/ui-kit/forms/Form';
import { type ComponentType, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { type NewAddress, SAVE_FAILURE, type SavedAddress } from '../data/UserAddresses';
import { useAddressContext } from './AddressContext';
import { ADDRESS_FORM_CONSTS } from './constants';
import { GoogleMap, type MapProvider } from './GoogleMap';
import { ADDRESS_NAME_FIELD, InputArea } from './InputArea';
import { MapAddressPill } from './MapAddressPill';
import { useAddressLookup } from './useAddressData';
import { FIELDS, type Fields, useBtnState } from './useBtnState';
import type { OnError } from './useLocate';
import { type SavedAddressSource, useSavedAddress } from './useSavedAddress';

/** An address in the format of a shop's server. */
type StoreAddress = Omit<NewAddress, 'postalCode' | 'formattedAddress' | 'addressLine2'> & {
  postalCode: number;
};

type Props = SavedAddressSource & {
  /** Called once the address is saved; for a signed-in shopper with the server's record of it. */
  onPressCTA?: (created?: SavedAddress) => void;
  /** "update" changes a saved address. */
  context?: 'update' | 'default';
  onEditPress?: (place: { lat: number; long: number }) => void;
  onMountMap?: () => void;
  onErrorMap?: OnError;
  onMountMapAddressPill?: () => void;
  provider?: MapProvider;
  /** Shows in the button while the address is being saved. */
  LoaderComponent: ComponentType;
  createConsumerAddressApi?: (request: { payload: NewAddress }) => Promise<SavedAddress>;
  createStoreAddressApi?: (request: { storeId: string; payload: StoreAddress }) => Promise<unknown>;
  updateStoreAddressApi?: (request: {
    storeId: string;
    addressId?: string;
    payload: StoreAddress;
  }) => Promise<unknown>;
  storeId?: string;
  triggerStoreUpdate?: (created: unknown) => void;
  refreshCart?: (addressId: SavedAddress['id']) => void;
  logger?: (failure: unknown) => void;
  toast?: (text: string) => void;
  saveOrUpdateAnalyticsEvent: () => void;
  editAddressAnalyticsEvent?: () => void;
};

const PREVIEW_SPAN = 0.005;

/** The address details that no map knows, and the button to save them. */
export function AddressForm({
  onPressCTA,
  addressId,
  resourceGetter,
  context,
  onEditPress,
  onMountMap,
  onErrorMap,
  onMountMapAddressPill,
  provider,
  LoaderComponent,
  createConsumerAddressApi,
  createStoreAddressApi,
  updateStoreAddressApi,
  storeId,
  triggerStoreUpdate,
  refreshCart,
  logger,
  toast,
  saveOrUpdateAnalyticsEvent,
  editAddressAnalyticsEvent,
}: Props) {
  const navigation = useNavigation();
  const { height } = useWindowDimensions();
  const isShown = useIsShown();
  const form = useRef<FormHandle>(null);
  const { state, updateState } = useAddressContext();
  const item = useSavedAddress({ addressId, resourceGetter });
  const [errors, setErrors] = useState<ApiError['errors']>(null);
  const [fields, setFields] = useState(
    () => Object.fromEntries(FIELDS.map(name => [name, String(state[name] || item?.[name] || '')])) as Fields,
  );

  const keepTyped = useEffectEvent(() => {
    const { address, landmark, instructions, annotation } = fields;
    updateState({ address, landmark, instructions, annotation });
  });
  // Kept in the address, so that it is still there after another look at the map.
  useEffect(() => () => keepTyped(), []);

  const [lat, lng] = [Number(state.lat), Number(state.lng)];
  // A failure is ignored: the form works without the address at the point, which only fills the pill and two
  // of the fields sent.
  const { details } = useAddressLookup({ latitudeValue: lat, longitudeValue: lng }, () => {});
  const [isDisabled, label] = useBtnState({ fields, latitudeValue: lat, longitudeValue: lng, item });

  async function send() {
    const { address, annotation, postalCode, ...typed } = fields;
    const place = {
      defaultAddress: Boolean(state.defaultAddress) || context !== 'update',
      lat: String(lat),
      lng: String(lng),
      instructions: typed.instructions,
      address: address.trim(),
      annotation: annotation.trim(),
      landmark: typed.landmark,
      locality: details?.locality || typed.city,
      city: typed.city,
      state: typed.state,
      country: details?.country ?? '',
    };
    if (createConsumerAddressApi) {
      const created = await createConsumerAddressApi({
        payload: {
          ...place,
          postalCode,
          formattedAddress: state.googleStreetAddress ?? '',
          addressLine2: '',
        },
      });
      if (isShown()) refreshCart?.(created.id);
      return created;
    }
    if (!storeId) return;
    const payload = { ...place, postalCode: Number(postalCode) };
    if (context === 'update' && item && updateStoreAddressApi) {
      await updateStoreAddressApi({ storeId, addressId: item.addressId, payload });
    } else if (createStoreAddressApi) {
      const created = await createStoreAddressApi({ storeId, payload });
      if (isShown()) triggerStoreUpdate?.(created);
    }
  }

  function showFailure(failure: unknown) {
    if (!(failure instanceof ApiError)) return toast?.(SAVE_FAILURE);
    setErrors(failure.errors);
    if (!failure.errors?.[ADDRESS_NAME_FIELD]) toast?.(failure.message);
  }

  const [save, isSaving] = useRun(async () => {
    try {
      saveOrUpdateAnalyticsEvent();
      const created = await send();
      if (!isShown()) return;
      if (context !== 'update') {
        const { annotation, address, postalCode, city, state } = fields;
        updateState({
          annotation,
          lat: String(lat),
          lng: String(lng),
          address,
          postalCode: Number(postalCode),
          city,
          state,
        });
      }
      onPressCTA?.(created);
    } catch (failure) {
      logger?.(failure);
      if (isShown()) showFailure(failure);
    }
  });

  const editPlace = () => {
    if (context === 'update' && onEditPress) return onEditPress({ lat, long: lng });
    editAddressAnalyticsEvent?.();
    if (navigation.canGoBack()) navigation.goBack();
  };

  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    >
      <View style={[styles.map, { height: 0.26 * height }]}>
        {lat && lng ? (
          <GoogleMap
            lat={lat}
            lng={lng}
            latitudeDelta={PREVIEW_SPAN}
            longitudeDelta={PREVIEW_SPAN}
            mapMarker
            scrollEnabled={false}
            onMount={onMountMap}
            onError={onErrorMap}
            provider={provider}
          />
        ) : null}
        <MapAddressPill
          addressTitle={details?.locationTitle ?? state.googleLocationTitle}
          streetAddress={details?.streetAddress ?? state.googleStreetAddress}
          navigationLabel={ADDRESS_FORM_CONSTS.NAVIGATION_LABEL}
          handleNavigation={editPlace}
          onMount={onMountMapAddressPill}
          style={styles.pill}
        />
      </View>
      <Form ref={form} onSubmit={save} errors={errors} style={styles.form}>
        <InputArea
          fields={fields}
          onChange={(name, text) => setFields(current => ({ ...current, [name]: text }))}
          pinCodeError={fields.postalCode.length < VALID_PINCODE_LENGTH}
        />
        <Button
          size="large"
          aria-label={label}
          aria-busy={isSaving}
          disabled={isDisabled}
          onPress={() => form.current?.submit()}
        >
          {isSaving ? <LoaderComponent /> : label}
        </Button>
      </Form>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20, padding: 16 },
  map: { overflow: 'hidden', borderRadius: 16 },
  pill: { position: 'absolute', bottom: 8, alignSelf: 'center', width: '95%' },
  form: { gap: 16 },
});
