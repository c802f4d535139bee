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
import { CtaButton } from '../CtaButton';
import { ProductVariantValuesLabel } from './ProductVariantValuesLabel';
import type { SheetProps } from './VariantOptionsSelection';

export const LABELS = { TITLE: 'Your customisations', BUTTON_TITLE: 'Add new customisation' };

type Props = SheetProps & {
  /** The product's lines in the cart. */
  lines: readonly LocalCartItem[];
  onShowVariantsList: () => void;
};

/** The variants of a product that are already in the cart. */
export function VariantsCustomisationsList({ lines, onShowVariantsList, ...sheet }: Props) {
  const { product, onClose } = sheet;
  const { value } = useTheme();
  const { variantDetails } = useVariantsList(product.id);
  const rows = lines.flatMap(({ variantId }) => variantDetails.find(({ id }) => id === variantId) ?? []);
  return (
    <View style={styles.list}>
      <View style={styles.header}>
        <View style={styles.titles}>
          <Text category="h5" weight="bold" role="heading">
            {LABELS.TITLE}
          </Text>
          <Text category="b3" color="low">
            {product.name}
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
        {rows.map((variant, index) => (
          <Fragment key={variant.id}>
            {index > 0 && <Divider style={styles.divider} />}
            <Row {...sheet} variant={variant} />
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

function Row({ product, variant, onAdd, onClose }: SheetProps & { variant: ProductVariant }) {
  const { selling = 0, full } = sellingPrice(variant) ?? {};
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
      <CtaButton
        product={product}
        variant={variant}
        place="customisations"
        onAdd={() => onAdd(variant.id)}
        onClose={onClose}
        style={[styles.button, variant.available === false && styles.unavailable]}
      />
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
