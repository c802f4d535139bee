import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Container } from '@storefront/design/layout/Container';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { Order, OrderLine } from '@storefront/features/orders/data/Order';
import type { SharedRoutes } from '@storefront/navigation/routes';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ReturnSelectCard } from './components/ReturnSelectCard';
import { RETURN_COPIES } from './copies';
import { useReturnHeader } from './useReturnHeader';

type Props = NativeStackScreenProps<SharedRoutes, 'SelectReturnItems'>;

/** The items of an order that the shopper returns. */
export function SelectReturnItemsScreen({ navigation, route }: Props) {
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const order = route.params.order as Order;
  const [selectedItems, setSelectedItems] = useState<readonly OrderLine[]>([]);
  useReturnHeader(RETURN_COPIES.ITEMS_HEADER, order.id);

  return (
    <ScrollView style={{ backgroundColor: value['color-background-secondary'] }}>
      <Container style={{ paddingTop: 16, paddingBottom: bottom + 16 }}>
        <ReturnSelectCard
          order={order}
          selectedItems={selectedItems}
          setSelectedItems={setSelectedItems}
          onContinuePress={() =>
            navigation.navigate('SelectReturnReason', { order, selectedItems: [...selectedItems] })
          }
        />
      </Container>
    </ScrollView>
  );
}
