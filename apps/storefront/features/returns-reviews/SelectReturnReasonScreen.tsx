import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Container } from '@storefront/design/layout/Container';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { Order, OrderLine } from '@storefront/features/orders/data/Order';
import type { SharedRoutes } from '@storefront/navigation/routes';
import { KeyboardAwareView } from '@storefront/ui-kit/layout/KeyboardAwareView';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SelectReturnReasonCard } from './components/SelectReturnReasonCard';
import { RETURN_COPIES } from './copies';
import { useReturnHeader } from './useReturnHeader';

type Props = NativeStackScreenProps<SharedRoutes, 'SelectReturnReason'>;

/** The reason for a return, and the account for the refund. */
export function SelectReturnReasonScreen({ route }: Props) {
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const order = route.params.order as Order;
  useReturnHeader(RETURN_COPIES.REASON_HEADER, order.id);

  return (
    <KeyboardAwareView>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={{ backgroundColor: value['color-background-secondary'] }}
      >
        <Container style={[styles.page, { paddingBottom: bottom + 16 }]}>
          <SelectReturnReasonCard
            order={order}
            selectedItems={route.params.selectedItems as OrderLine[] | undefined}
          />
          <Text category="b3" color="medium">
            {RETURN_COPIES.DISCLAIMER}
          </Text>
        </Container>
      </ScrollView>
    </KeyboardAwareView>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingTop: 16 } });
