import { Button } from '@storefront/design/controls/Button';
import { CheckBox } from '@storefront/design/controls/CheckBox';
import { Text } from '@storefront/design/text/Text';
import type { Order, OrderLine } from '@storefront/features/orders/data/Order';
import { getSelectedVariants } from '@storefront/features/product/data/variants';
import { PRODUCT_IMG_FALLBACK } from '@storefront/shell/constants/mediaIds';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { Fragment } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { RETURN_COPIES } from '../copies';

type Props = {
  order: Order;
  selectedItems: readonly OrderLine[];
  setSelectedItems: (lines: readonly OrderLine[]) => void;
  onContinuePress: () => void;
};

const keyOf = ({ item }: OrderLine) => `${item.id} ${item.variantId ?? ''}`;

/** The choice of the items to return. */
export const ReturnSelectCard = ({ order, selectedItems, setSelectedItems, onContinuePress }: Props) => (
  <Card style={styles.card}>
    <View>
      <Text category="b1" weight="bold" role="heading">
        {RETURN_COPIES.ITEMS_TITLE}
      </Text>
      <Text category="b2" color="medium">
        {RETURN_COPIES.ITEMS_SUBTEXT}
      </Text>
    </View>
    {order.items.map(line => {
      const key = keyOf(line);
      const others = selectedItems.filter(other => keyOf(other) !== key);
      const isSelected = others.length < selectedItems.length;
      return (
        <Fragment key={key}>
          <OrderItem
            line={line}
            isSelected={isSelected}
            onPress={() => setSelectedItems(isSelected ? others : [...selectedItems, line])}
          />
          <Divider />
        </Fragment>
      );
    })}
    <Button disabled={!selectedItems.length} onPress={onContinuePress}>
      {RETURN_COPIES.CONTINUE}
    </Button>
  </Card>
);

type ItemProps = { line: OrderLine; isSelected: boolean; onPress: () => void };

function OrderItem({ line: { item, quantity }, isSelected, onPress }: ItemProps) {
  const variants = getSelectedVariants(item.variantOptionValues);
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.row}>
      <CheckBox checked={isSelected} onChange={onPress} aria-label={item.name} />
      <CdnImage
        id={item.imageIds?.[0]}
        fallbackId={PRODUCT_IMG_FALLBACK}
        width={54}
        height={54}
        style={styles.image}
      />
      <View style={styles.texts}>
        <Text category="b2" numberOfLines={3} ellipsizeMode="middle">
          {`${item.name} x ${quantity}`}
        </Text>
        {variants !== '' && (
          <Text category="b3" color="medium">
            {variants}
          </Text>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  image: { borderRadius: 8 },
  texts: { flex: 1 },
});
