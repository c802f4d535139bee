import { useErrorHandler } from '@platform/useErrorHandler';
import { useOnMount } from '@platform/useOnMount';
import { useNavigation } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { shadow } from '@storefront/design/theme/shadow';
import { useTheme } from '@storefront/design/theme/useTheme';
import { ActionButton } from '@storefront/ui-kit/loaders/ActionButton';
import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAddressContext } from './AddressContext';
import { MAP_VIEW_CONSTS } from './constants';
import { GoogleMap } from './GoogleMap';
import { MapAddressPill } from './MapAddressPill';
import { useAddressLookup } from './useAddressData';
import { type SavedAddressSource, useSavedAddress } from './useSavedAddress';

type Props = SavedAddressSource &
  Pick<
    ComponentProps<typeof GoogleMap>,
    'onMount' | 'onLocateMePress' | 'onError' | 'calloutMarkerId' | 'provider'
  > & {
    /** Called once the address in progress has the point and its address. */
    onPressCTA: () => void;
    onSearchPress?: () => void;
    /** A saved address is being changed. */
    context?: 'update';
    onMountMapAddressPill?: () => void;
    onMountProceedAhead?: () => void;
    forwardNavigationAnalytics?: () => void;
  };

/** The shopper moves the map until the marker stands on the right door. */
export function DorivMapView({
  onPressCTA,
  onSearchPress,
  context,
  addressId,
  resourceGetter,
  onMountMapAddressPill,
  onMountProceedAhead,
  forwardNavigationAnalytics,
  ...map
}: Props) {
  const navigation = useNavigation();
  const raise = useErrorHandler();
  const { state, updateState } = useAddressContext();
  useSavedAddress({ addressId, resourceGetter });
  const [centre, setCentre] = useState({ latitude: Number(state.lat), longitude: Number(state.lng) });
  const [isLeaving, setIsLeaving] = useState(false);
  const { details, isCurrent } = useAddressLookup(
    { latitudeValue: centre.latitude, longitudeValue: centre.longitude },
    raise,
  );

  const proceed = useEffectEvent(() => {
    setIsLeaving(false);
    updateState({
      lat: String(centre.latitude),
      lng: String(centre.longitude),
      postalCode: Number(details?.postalCode),
      googleLocationTitle: details?.locationTitle ?? '',
      googleStreetAddress: details?.streetAddress ?? '',
      city: details?.city ?? '',
      state: details?.stateValue ?? '',
    });
    onPressCTA();
  });
  // When pressed before the new point's address is known, the button waits for it: the former address belongs
  // to another door.
  const canLeave = isLeaving && isCurrent;
  useEffect(() => {
    if (canLeave) proceed();
  }, [canLeave]);

  const changePlace = () => {
    if (context === 'update' && onSearchPress) onSearchPress();
    else if (navigation.canGoBack()) navigation.goBack();
  };

  return (
    <View style={styles.step}>
      <GoogleMap
        {...map}
        lat={centre.latitude}
        lng={centre.longitude}
        scrollEnabled
        calloutMarker
        showsMyLocationButton
        showsUserLocation
        getMarkerCoordinates={({ latitude, longitude }) => setCentre({ latitude, longitude })}
      />
      <ProceedAhead
        isActive={Boolean(details)}
        isWaiting={isLeaving}
        title={details?.locationTitle}
        streetAddress={details?.streetAddress}
        handleBackNavigation={changePlace}
        showNextScreen={() => {
          forwardNavigationAnalytics?.();
          setIsLeaving(true);
        }}
        onMount={onMountProceedAhead}
        onMountMapAddressPill={onMountMapAddressPill}
      />
    </View>
  );
}

type ProceedAheadProps = {
  /** Whether the address was found. */
  isActive: boolean;
  isWaiting: boolean;
  title?: string;
  streetAddress?: string;
  handleBackNavigation: () => void;
  showNextScreen: () => void;
  onMount?: () => void;
  onMountMapAddressPill?: () => void;
};

function ProceedAhead({
  isActive,
  isWaiting,
  title,
  streetAddress,
  handleBackNavigation,
  showNextScreen,
  onMount,
  onMountMapAddressPill,
}: ProceedAheadProps) {
  const { value } = useTheme();
  useOnMount(() => onMount?.());
  return (
    <View style={[styles.panel, { backgroundColor: value['color-background-primary'] }]}>
      <MapAddressPill
        addressTitle={title}
        streetAddress={streetAddress}
        navigationLabel={isActive ? MAP_VIEW_CONSTS.NAVIGATION_LABEL : undefined}
        handleNavigation={handleBackNavigation}
        onMount={onMountMapAddressPill}
        style={styles.pill}
      />
      <ActionButton
        size="large"
        loading={isWaiting}
        disabled={!isActive || isWaiting}
        onPress={showNextScreen}
        accessoryRight={
          <SvgIcon
            icon="ArrowRight"
            width={20}
            height={20}
            color="color-background-primary"
            accessible
            accessibilityLabel="Proceed"
          />
        }
        accessoryAlignment="end"
      >
        {MAP_VIEW_CONSTS.CTA_TEXT}
      </ActionButton>
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  panel: {
    ...shadow(8, 0.1),
    gap: 12,
    marginTop: -16,
    padding: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  pill: { padding: 0 },
});
