import { useSelectScreen } from '@storefront/design/layout/useSelectScreen';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { StoreCloseSubtextAndCta } from '@storefront/features/store/StoreCloseSubtextAndCta';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { StyleSheet, View } from 'react-native';
import { CartAlert } from './CartAlert';

const IS_NATIVE = !isPlatform('web');
const WIDE = { side: 316, marginTop: 64 };

/** The cart of a store that its seller has closed for good. */
export function StoreDeletedCartView() {
  const { storeId } = useStoreInfo();
  const { side, marginTop } = useSelectScreen({
    lg: WIDE,
    md: WIDE,
    default: { side: 200, marginTop: IS_NATIVE ? 0 : 64 },
  });
  return (
    <View style={[styles.page, IS_NATIVE && styles.spread]}>
      <View style={styles.alert}>
        <CartAlert cartStatus="STORE_INACTIVE" storeId={storeId} />
      </View>
      <CdnImage
        id="doriv/cart_store_deleted"
        width={side}
        height={side}
        isImageKitEnabled
        style={{ marginTop }}
      />
      {IS_NATIVE && <StoreCloseSubtextAndCta />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', gap: 16, padding: 16 },
  spread: { justifyContent: 'space-between' },
  alert: { alignSelf: 'stretch' },
});
