import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Button } from '@storefront/design/controls/Button';
import { CheckBox } from '@storefront/design/controls/CheckBox';
import { Container } from '@storefront/design/layout/Container';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { Order, OrderLine } from '@storefront/features/orders/data/Order';
import { getSelectedVariants } from '@storefront/features/product/data/variants';
import type { SharedRoutes } from '@storefront/navigation/routes';
import { PRODUCT_IMG_FALLBACK } from '@storefront/shell/constants/mediaIds';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { Fragment, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RETURN_COPIES } from './copies';
import { useReturnHeader } from './useReturnHeader';

type Props = NativeStackScreenProps<SharedRoutes, 'SelectReturnItems'>;

const keyOf = ({ item }: OrderLine) => `${item.id} ${item.variantId ?? ''}`;

/** Which items of an order are given back. */
export function SelectReturnItemsScreen({ navigation, route }: Props) {
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const order = route.params.order as Order;
  const [selected, setSelected] = useState<readonly string[]>([]);
  useReturnHeader(RETURN_COPIES.ITEMS_HEADER, order.id);

  const toggle = (key: string) =>
    setSelected(keys => (keys.includes(key) ? keys.filter(other => other !== key) : [...keys, key]));
  const goOn = () =>
    navigation.navigate('SelectReturnReason', {
      order,
      selectedItems: selected.flatMap(key => order.items.find(line => keyOf(line) === key) ?? []),
    });

  return (
    <ScrollView style={{ backgroundColor: value['color-background-secondary'] }}>
      <Container style={{ paddingTop: 16, paddingBottom: bottom + 16 }}>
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
            return (
              <Fragment key={key}>
                <OrderItem line={line} isSelected={selected.includes(key)} onPress={() => toggle(key)} />
                <Divider />
              </Fragment>
            );
          })}
          <Button disabled={!selected.length} onPress={goOn}>
            {RETURN_COPIES.CONTINUE}
          </Button>
        </Card>
      </Container>
    </ScrollView>
  );
}

type ItemProps = { line: OrderLine; isSelected: boolean; onPress: () => void };

function OrderItem({ line: { item, quantity }, isSelected, onPress }: ItemProps) {
  const variants = getSelectedVariants(item.variantOptionValues);
  return (
    <Pressable accessible={false} onPress={onPress} style={styles.row}>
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
