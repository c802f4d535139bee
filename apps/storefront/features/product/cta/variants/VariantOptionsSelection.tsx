import { Button } from '@storefront/design/controls/Button';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import type { ProductRecord, ProductVariant } from '@storefront/features/store/data/CatalogView';
import { useIsDesktopWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { IOScrollView } from '@storefront/ui-kit/viewport/IOScrollView';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelectedVariant, useVariantsList } from '../../data/useSelectedVariant';
import { CtaButton } from '../CtaButton';
import { COPIES } from '../ctaState';
import { ProductPrice } from '../ProductPrice';
import { VariantOptionsList } from './VariantOptionsList';

/** The props of both halves of the variants' sheet. */
export type SheetProps = {
  product: ProductRecord;
  /** Called with each variant that was added to the cart. */
  onAdd: (variantId: string) => void;
  onClose: () => void;
};

/** Selects a variant, and adds it to the cart. */
export function VariantOptionsSelection(props: SheetProps) {
  const { id } = props.product;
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
      {/* Long options scroll, so that the button stays in sight. A wide list scrolls by itself. */}
      {isWide ? options : <ScrollView style={styles.options}>{options}</ScrollView>}
      <Divider />
      <IOScrollView
        horizontal
        scrollEnabled={false}
        style={styles.still}
        contentContainerStyle={[styles.footer, !isWide && styles.aboveEdge]}
      >
        {selectedVariant ? (
          <VariantFooter {...props} key={selectedVariant.id} variant={selectedVariant} />
        ) : (
          isUnsold && <Button disabled>{COPIES.UNAVAILABLE}</Button>
        )}
      </IOScrollView>
    </View>
  );
}

function VariantFooter({ product, variant, onAdd, onClose }: SheetProps & { variant: ProductVariant }) {
  return (
    <>
      <ProductPrice {...variant} productType={product.productType} />
      <CtaButton
        product={product}
        variant={variant}
        place="variants"
        onAdd={() => onAdd(variant.id)}
        onClose={onClose}
        style={styles.button}
      />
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
