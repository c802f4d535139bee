import { useHeaderHeight } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { StoreRecord } from '@storefront/features/store/data/StoreDetail';
import { useIsomorphicEffect } from '@storefront/ui-kit/hooks/useIsomorphicEffect';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderLeft } from '../HeaderLeft';
import { BillSummaryModal } from './guest-checkout/BillSummaryModal';

/** Puts the store and the amount to pay into the header of the guest checkout. */
export function GuestCheckoutHeader() {
  const navigation = useNavigation();
  const headerHeight = useHeaderHeight();
  const storeInfo = useStoreInfo();

  useIsomorphicEffect(() => {
    navigation.setOptions({
      headerTitle: () => <HeaderLeft storeInfo={storeInfo} />,
      headerRight: () => <HeaderRight storeInfo={storeInfo} headerHeight={headerHeight} />,
    });
  }, [navigation, headerHeight, storeInfo]);

  return null;
}

function HeaderRight({ storeInfo, headerHeight }: { storeInfo: StoreRecord; headerHeight: number }) {
  const bill = useCartViewData(storeInfo.storeId)?.bill;
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.amount}>
      <Text weight="bold">{`₹${bill?.finalBillTotal ?? '-'}`}</Text>
      <Text
        category="b3"
        weight="medium"
        color="positive"
        role="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      >
        {isOpen ? 'Hide bill summary' : 'bill summary'}
      </Text>
      <BillSummaryModal showModal={isOpen} setShowModal={setIsOpen} headerHeight={headerHeight} />
    </View>
  );
}

const styles = StyleSheet.create({
  amount: { alignItems: 'flex-end', marginRight: SpacingValue['space-medium'] },
});
