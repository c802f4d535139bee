import { useOnMount } from '@platform/useOnMount';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useLocalCart } from '@storefront/features/cart/data/useLocalCart';
import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import { fireMetaPixelEvents } from '@storefront/shell/ad-pixel/metaPixel';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useIsDesktopWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { BottomSheet } from '@storefront/ui-kit/overlays/BottomSheet';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getSelectedVariantOptionValueMap } from '../../data/variants';
import { NavigationProvider, useCustomNavigation } from '../useCustomNavigation';
import { VariantOptions } from './VariantOptions';
import { VariantsCustomisationsList } from './VariantsCustomisationsList';

type Props = {
  product: ProductRecord;
  /** The widget that contains the product's card. */
  sfWidget?: string;
  onClose: () => void;
};

const FACTS = ['productId', 'productType', 'isRecommended', 'sfWidget'] as const;
const SHEET = ['variants-half-card', ...FACTS] as const;
const ADD_NEW = ['add-new-customization', ...FACTS] as const;

/** The variants of a product in the cart, and the choice of another one. */
export function VariantsBottomSheet({ product, sfWidget, onClose }: Props) {
  const { id, storeId } = product;
  const { value } = useTheme();
  const isWide = useIsDesktopWeb();
  const navigation = useCustomNavigation();
  const [isPicking, setIsPicking] = useState(false);
  const lines = useLocalCart(storeId).items.filter(line => line.id === id);
  const context = {
    productId: id,
    productType: product.productType,
    isRecommended: product.badges.includes('Recommended'),
    sfWidget,
  };
  useOnMount(() => Analytics.impressionEvent({ category: SHEET, context }));

  const tellOfAdd = (variantId: string) =>
    fireMetaPixelEvents('AddToCart', {
      content_name: product.name,
      value: String(product.discountedPrice ?? product.price),
      content_category: 'sf_home',
      selected_variant_option: getSelectedVariantOptionValueMap(product, variantId),
    });
  const pickAnother = () => {
    Analytics.clickEvent({ category: ADD_NEW, context });
    setIsPicking(true);
  };

  const common = { product, onAdd: tellOfAdd, onClose };
  return (
    <BottomSheet open onClose={onClose} style={styles.clear}>
      <NavigationProvider navigation={navigation}>
        <View
          style={[
            styles.body,
            isWide ? styles.wide : styles.narrow,
            { backgroundColor: value['color-basic-0'] },
          ]}
        >
          {isPicking || !lines.length ? (
            <VariantOptions {...common} />
          ) : (
            <VariantsCustomisationsList {...common} lines={lines} onShowVariantsList={pickAnother} />
          )}
        </View>
      </NavigationProvider>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  clear: { backgroundColor: 'transparent' },
  body: { padding: SpacingValue['space-medium'], paddingTop: 24 },
  narrow: { maxHeight: 500, borderTopLeftRadius: 24, borderTopRightRadius: 24 },
  wide: { minWidth: 350, borderRadius: 24 },
});
