import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { LocalCartItem } from '@storefront/features/cart/data/LocalCart';
import type { ProductVariant } from '@storefront/features/store/data/CatalogView';
import { sellingPrice } from '@storefront/ui-kit/format/sellingPrice';
import { IOScrollView } from '@storefront/ui-kit/viewport/IOScrollView';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { Fragment } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useVariantsList } from '../../data/useSelectedVariant';
import type { ProductCtaComponent } from '../ProductCta';
import { useGetProductCtaProps } from '../useGetProductCtaProps';
import { ProductVariantValuesLabel } from './ProductVariantValuesLabel';
import type { ChangeVariant } from './VariantOptionsSelection';

export const LABELS = { TITLE: 'Your customisations', BUTTON_TITLE: 'Add new customisation' };

type Props = {
  /** The product's. */
  id: string;
  /** The product's name. */
  title: string;
  storeId: string;
  /** Its lines in the cart. */
  variants: readonly LocalCartItem[];
  onAdd: ChangeVariant;
  onRemove: ChangeVariant;
  onClose: () => void;
  onShowVariantsList: () => void;
  Cta: ProductCtaComponent;
};

/** The variants of a product that are in the cart already. */
export function VariantsCustomisationsList({
  id,
  title,
  variants,
  onClose,
  onShowVariantsList,
  ...rest
}: Props) {
  const { value } = useTheme();
  const { variantDetails } = useVariantsList(id);
  const rows = variants.flatMap(line => {
    const variant = variantDetails.find(one => one.id === line.variantId);
    return variant ? [{ line, variant }] : [];
  });
  return (
    <View style={styles.list}>
      <View style={styles.header}>
        <View style={styles.titles}>
          <Text category="h5" weight="bold" role="heading">
            {LABELS.TITLE}
          </Text>
          <Text category="b3" color="low">
            {title}
          </Text>
        </View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          hitSlop={8}
          onPress={onClose}
          style={[styles.close, { backgroundColor: value['color-basic-5'] }]}
        >
          <SvgIcon icon="Close" width={16} height={16} />
        </Pressable>
      </View>
      <Divider />
      <IOScrollView style={styles.rows}>
        {rows.map(({ line, variant }, index) => (
          <Fragment key={variant.id}>
            {index > 0 && <Divider style={styles.divider} />}
            <Row {...rest} line={line} variant={variant} />
          </Fragment>
        ))}
      </IOScrollView>
      <Button
        color="positive"
        elevation={1}
        onPress={onShowVariantsList}
        textStyle={{ color: value['color-primary'] }}
        style={{ backgroundColor: value['color-primary-25'] }}
      >
        {LABELS.BUTTON_TITLE}
      </Button>
    </View>
  );
}

type RowProps = Pick<Props, 'storeId' | 'onAdd' | 'onRemove' | 'Cta'> & {
  line: LocalCartItem;
  variant: ProductVariant;
};

function Row({ line, variant, storeId, onAdd, onRemove, Cta }: RowProps) {
  const { available } = variant;
  const { selling = 0, full } = sellingPrice(variant) ?? {};
  const ctaProps = useGetProductCtaProps({
    productId: line.id,
    storeId,
    selectedVariant: variant.id,
    isVariantList: true,
    productActionCtaName: 'product-action-cta-variant',
    buttonProps: { style: [styles.button, available === false && styles.unavailable], elevation: 0 },
    onAdd: () => onAdd(variant.id),
    onRemoveOrDecrement: () => onRemove(variant.id),
  });
  return (
    <View style={styles.row}>
      <View style={styles.facts}>
        <ProductVariantValuesLabel
          values={Object.values(variant.optionValueMap)}
          textProps={{ category: 'b2', color: 'color-basic-75' }}
        />
        <View style={styles.prices}>
          <Text category="b2" weight="bold" color="high">
            {`₹${selling}`}
          </Text>
          {full !== undefined && (
            <Text category="b2" color="color-basic-45" style={styles.struck}>
              {`₹${full}`}
            </Text>
          )}
        </View>
      </View>
      <Cta {...ctaProps} selectedVariant={variant} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 20, flexShrink: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  titles: { flex: 1, gap: 4 },
  close: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
  rows: { maxHeight: 400, flexGrow: 0 },
  divider: { marginVertical: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  facts: { flex: 1, gap: 8 },
  prices: { flexDirection: 'row', gap: 8 },
  struck: { textDecorationLine: 'line-through' },
  button: { minWidth: 96, height: 40 },
  unavailable: { minWidth: 125 },
});
