import { Button } from '@storefront/design/controls/Button';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import type { ProductRecord, ProductVariant } from '@storefront/features/store/data/CatalogView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useIsDesktopWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { IOScrollView } from '@storefront/ui-kit/viewport/IOScrollView';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelectedVariant, useVariantsList } from '../../data/useSelectedVariant';
import { COPIES } from '../ctaState';
import type { ProductCtaComponent } from '../ProductCta';
import { ProductPrice } from '../ProductPrice';
import { useGetProductCtaProps } from '../useGetProductCtaProps';
import { VariantOptionsList } from './VariantOptionsList';

export type ChangeVariant = (variantId?: string) => void;

type Props = {
  /** The product's. */
  id: string;
  type: ProductRecord['productType'];
  onAdd: ChangeVariant;
  onRemove: ChangeVariant;
  onClose: () => void;
  Cta: ProductCtaComponent;
};

/** Chooses a variant, and puts it into the cart. */
export function VariantOptionsSelection({ id, ...rest }: Props) {
  const isWide = useIsDesktopWeb();
  const { variantDetails, variantOptions } = useVariantsList(id);
  const { selectedVariant, selectedVariantOptions, isUnsold, onVariantPress } = useSelectedVariant(id);
  const options = (
    <VariantOptionsList
      options={variantOptions}
      variantDetails={variantDetails}
      selectedVariants={selectedVariantOptions}
      onPress={onVariantPress}
      containerStyles={!isWide && styles.inset}
    />
  );
  return (
    <View style={styles.choice}>
      {/* However many options there are, the button stays in sight. A wide list scrolls by itself. */}
      {isWide ? options : <ScrollView style={styles.options}>{options}</ScrollView>}
      <Divider />
      <IOScrollView
        horizontal
        scrollEnabled={false}
        style={styles.still}
        contentContainerStyle={[styles.footer, !isWide && styles.aboveEdge]}
      >
        {selectedVariant ? (
          <VariantFooter {...rest} key={selectedVariant.id} productId={id} variant={selectedVariant} />
        ) : (
          isUnsold && <Button disabled>{COPIES.UNAVAILABLE}</Button>
        )}
      </IOScrollView>
    </View>
  );
}

type FooterProps = Pick<Props, 'onAdd' | 'onRemove' | 'onClose' | 'Cta'> & {
  productId: string;
  variant: ProductVariant;
};

function VariantFooter({ productId, variant, onAdd, onRemove, onClose, Cta }: FooterProps) {
  const { storeId } = useStoreInfo();
  const ctaProps = useGetProductCtaProps({
    productId,
    storeId,
    selectedVariant: variant.id,
    isVariantList: true,
    productActionCtaName: 'variants-product-action-cta',
    buttonProps: { color: 'primary', style: styles.button, elevation: 0 },
    onAdd: () => onAdd(variant.id),
    onRemoveOrDecrement: () => onRemove(variant.id),
    onEnquire: onClose,
    callBeforeNavigation: onClose,
  });
  return (
    <>
      <ProductPrice {...variant} />
      <Cta {...ctaProps} selectedVariant={variant} onCloseDialog={onClose} />
    </>
  );
}

const styles = StyleSheet.create({
  choice: { gap: 20, flexShrink: 1 },
  options: { flexGrow: 0, flexShrink: 1, marginHorizontal: -SpacingValue['space-medium'] },
  inset: { paddingHorizontal: SpacingValue['space-medium'] },
  still: { flexGrow: 0, flexShrink: 0 },
  footer: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  aboveEdge: { paddingBottom: 32 },
  button: { height: 40, minWidth: 140, maxWidth: 150, borderRadius: 8 },
});
