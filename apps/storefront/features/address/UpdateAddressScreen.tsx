import { useHeaderHeight } from '@react-navigation/elements';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useUpdateCartAddress } from '@storefront/features/cart/data/useLocalCart';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { StoreRoutes } from '@storefront/navigation/routes';
import { useScreenSteps } from '@storefront/navigation/useScreenSteps';
import { SelectedAddressInfoContext } from '@storefront/shell/address/SelectedAddressInfoContext';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { KeyboardAwareView } from '@storefront/ui-kit/layout/KeyboardAwareView';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { HeaderText } from '@storefront/ui-kit/widgets/HeaderText';
import { use, useEffect, useLayoutEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AddressHeading } from './components/AddressHeading';
import { MissingFields } from './components/MissingFields';
import { setAddressStorageMeta } from './data/addressStorage';
import { withCompletion } from './data/completeAddress';
import { displayAddressNameAndIcon } from './data/displayAddressNameAndIcon';
import { selectedAddressOf } from './data/selectedAddressOf';
import type { SavedAddress } from './data/UserAddresses';
import { useCompleteAddress } from './data/useCompleteAddress';
import { completionOfTyped, missingIn, NOTHING_TYPED } from './logic/completion';

type Props = NativeStackScreenProps<StoreRoutes, 'UpdateAddress'>;

/** Asks for the missing details of a chosen address, and delivers the cart there. */
export function UpdateAddressScreen({ navigation, route }: Props) {
  const { address } = route.params ?? {};
  const { goBack } = useScreenSteps();
  const isAddress = typeof address === 'object' && address !== null;

  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerTitle: '',
        headerShadowVisible: true,
        headerLeft: () => <HeaderLeft onClose={navigation.goBack} />,
      }),
    [navigation],
  );
  useEffect(() => {
    if (!isAddress) navigation.goBack();
  }, [isAddress, navigation]);

  return isAddress ? <Completion address={address as SavedAddress} onDone={goBack} /> : null;
}

function Completion({ address, onDone }: { address: SavedAddress; onDone: () => void }) {
  const { value } = useTheme();
  const { storeId } = useStoreInfo();
  const headerHeight = useHeaderHeight();
  const selected = use(SelectedAddressInfoContext);
  const updateCartAddress = useUpdateCartAddress(storeId);
  const [typed, setTyped] = useState(NOTHING_TYPED);
  const { addressTag, icon } = displayAddressNameAndIcon(address);

  const [finish] = useRun(async () => {
    const completion = completionOfTyped(address, typed);
    // Stored first: the cart reads it as soon as it has the address.
    await setAddressStorageMeta({ [address.id]: completion });
    updateCartAddress(String(address.id));
    selected?.updateSelectedAddressInfo(current => ({
      ...current,
      ...selectedAddressOf(withCompletion(address, completion)),
    }));
    onDone();
  });

  return (
    <KeyboardAwareView
      keyboardVerticalOffset={headerHeight}
      style={{ backgroundColor: value['color-background-primary'] }}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <AddressHeading icon={icon} title={addressTag} text={useCompleteAddress(address)} />
        <Divider />
        <MissingFields {...missingIn(address)} typed={typed} onType={setTyped} onContinue={finish} />
      </ScrollView>
    </KeyboardAwareView>
  );
}

const HeaderLeft = ({ onClose }: { onClose: () => void }) => (
  <View style={[styles.header, { maxWidth: useWindowDimensions().width }]}>
    <Pressable accessibilityRole="button" accessibilityLabel="Close" hitSlop={12} onPress={onClose}>
      <SvgIcon icon="Close" />
    </Pressable>
    <HeaderText weight="bold" accessibilityRole="header" style={styles.title}>
      Confirm delivery address details
    </HeaderText>
  </View>
);

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  title: { flexShrink: 1 },
});
