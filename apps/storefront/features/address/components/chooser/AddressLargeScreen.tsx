import { useOnMount } from '@platform/useOnMount';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Modal } from '@storefront/design/overlays/Modal';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useCartStatus } from '@storefront/features/cart/data/useCartView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { type ComponentProps, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { SavedAddress } from '../../data/UserAddresses';
import { AddressCards } from './AddressCards';
import { DeliveryManagementDisclaimer } from './DeliveryManagementDisclaimer';
import { SelectedAddress } from './SelectedAddress';

export type ChooserState = 'UNSELECTED' | 'SELECTED_SUCCESS';

type Props = {
  addresses: SavedAddress[];
  setAddressSelected: (address: SavedAddress | null) => void;
  /** The owner's address, if it is complete. */
  addressChosenAlready: SavedAddress | null;
  isOpen: boolean;
  setOpen?: (open: boolean) => void;
  /**
   * Shows the choice in a dialog that closes afterwards; otherwise as a part of the page that keeps showing
   * the chosen address.
   */
  showAddressInModal: boolean;
  shouldShowUnserviceable: boolean;
};

/** The shopper's addresses as cards, for large screens. */
export function AddressLargeScreen({
  addresses,
  setAddressSelected,
  addressChosenAlready,
  isOpen,
  setOpen,
  showAddressInModal,
  shouldShowUnserviceable,
}: Props) {
  const { height } = useWindowDimensions();
  const [picked, setPicked] = useState(addressChosenAlready);
  const [known, setKnown] = useState(addressChosenAlready);
  if (addressChosenAlready !== known) {
    setKnown(addressChosenAlready);
    setPicked(addressChosenAlready);
  }
  useTellOutOfReach();

  const pick = (address: SavedAddress | null) => {
    setAddressSelected(address);
    setPicked(address);
  };
  const state = picked ? 'SELECTED_SUCCESS' : 'UNSELECTED';

  if (showAddressInModal && setOpen) {
    return (
      <Modal
        showModal={isOpen}
        setShowModal={setOpen}
        dismissOnPressingBackdrop
        modalStyles={{ modalBodyStyle: styles.window }}
        component={
          <>
            <CardHeader state={state} addressLength={addresses.length} />
            <ScrollView
              bounces={false}
              showsVerticalScrollIndicator={false}
              keyboardShouldPersistTaps="handled"
              style={{ height: height / 2 }}
            >
              <AddressCards
                addresses={addresses}
                shouldShowUnserviceable={shouldShowUnserviceable}
                onPick={address => {
                  pick(address);
                  setOpen(false);
                }}
                onLeave={() => setOpen(false)}
              />
            </ScrollView>
          </>
        }
      />
    );
  }
  return (
    <Card style={{ gap: SpacingValue[picked ? 'space-medium' : 'space-x-large'] }}>
      <CardHeader state={state} addressLength={addresses.length} />
      {picked ? (
        <SelectedAddress address={picked} onChangeAddress={() => pick(null)} />
      ) : (
        <UnpickedCards
          addresses={addresses}
          shouldShowUnserviceable={shouldShowUnserviceable}
          onPick={pick}
        />
      )}
      <DeliveryManagementDisclaimer state={state} />
    </Card>
  );
}

/** The cards while no address is chosen, with a toast when the store doesn't deliver to the last one. */
function UnpickedCards(props: ComponentProps<typeof AddressCards>) {
  useTellOutOfReach();
  return <AddressCards {...props} />;
}

function useTellOutOfReach() {
  const { storeId } = useStoreInfo();
  const cartStatus = useCartStatus(storeId);
  const [showToast] = useToast();
  useOnMount(() => {
    if (cartStatus === 'SELECTED_ADDRESS_UNSERVICEABLE') showToast('Your new address is unserviceable');
  });
}

const HEADINGS = {
  UNSELECTED: {
    title: 'Select an address',
    text: (count: number) => `You have ${count} saved address${count > 1 ? 'es' : ''}`,
    ground: 'color-primary',
    ink: 'color-background-primary',
  },
  SELECTED_SUCCESS: {
    title: 'Delivery address',
    text: () => 'Your order will be shipped to:',
    ground: 'color-positive-25',
    ink: 'color-positive',
  },
} as const;

function CardHeader({ state, addressLength }: { state: ChooserState; addressLength: number }) {
  const { value } = useTheme();
  const { title, text, ground, ink } = HEADINGS[state];
  return (
    <View style={styles.header}>
      <View style={[styles.icon, { backgroundColor: value[ground] }]}>
        <SvgIcon icon="Location" color={ink} />
      </View>
      <View style={styles.texts}>
        <Text weight="bold" accessibilityRole="header">
          {title}
        </Text>
        <Text category="b2">{text(addressLength)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { width: 600, maxWidth: 600, gap: 16 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { padding: 8, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
});
