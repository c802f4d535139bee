import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { Surface } from '@storefront/design/layout/Surface';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { ShopLogo } from '@storefront/ui-kit/widgets/ShopLogo';
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useStoreInfo } from '../data/StoreContext';
import { getStoreBrandImageUrl } from '../data/storeImages';
import { SF_ANALYTICS_EVENT_NAMES } from '../events';
import { useFreshAddresses } from '../useFreshAddresses';
import { DeliveryInfoActions } from './DeliveryInfoActions';
import { ShopActions } from './ShopActions';
import { ShopHeader } from './ShopHeader';

type Props = { setDeliveryInfoOffset?: (offset: number) => void };

/** The store's card, with its logo across the upper edge. */
export function ShopDetails({ setDeliveryInfoOffset }: Props) {
  const { enabled, settings } = useStoreInfo();
  const window = useWindowDimensions();
  const screen = useScreenSize();
  const isWide = screen === ScreenSize.Medium || screen === ScreenSize.Large;
  const isOpen = enabled !== false;
  const inset = SpacingValue[isWide ? 'space-x-large' : 'space-medium'];
  const logoSize = isWide ? 80 : 0.18 * window.width || 70;
  useFreshAddresses();
  useEffect(() => Analytics.impressionEvent({ category: SF_ANALYTICS_EVENT_NAMES.DETAILS_CARD }), []);

  return (
    <Surface elevation={0} style={[{ padding: inset, paddingTop: 0 }, !isWide && styles.rounded]}>
      {isOpen && (
        <ShopLogo
          url={getStoreBrandImageUrl({ settings }, { height: logoSize }, true)}
          size={logoSize}
          style={[styles.logo, { left: inset, top: -logoSize / 2 }]}
        />
      )}
      <ShopActions isStoreEnabled={isOpen} />
      <View style={isOpen && { marginTop: screen === ScreenSize.Large ? 16 : 8 }}>
        <ShopHeader />
      </View>
      <Divider style={styles.divider} />
      {isOpen && <DeliveryInfoActions setDeliveryInfoOffset={setDeliveryInfoOffset} />}
    </Surface>
  );
}

const styles = StyleSheet.create({
  rounded: { borderRadius: 20 },
  logo: { position: 'absolute' },
  divider: { marginVertical: SpacingValue['space-medium'] },
});
