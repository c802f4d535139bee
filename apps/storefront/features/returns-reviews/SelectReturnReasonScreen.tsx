import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Input } from '@storefront/design/controls/Input';
import { RadioButton } from '@storefront/design/controls/RadioButton';
import { Container } from '@storefront/design/layout/Container';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { Order, OrderLine } from '@storefront/features/orders/data/Order';
import type { SharedRoutes } from '@storefront/navigation/routes';
import { KeyboardAwareView } from '@storefront/ui-kit/layout/KeyboardAwareView';
import { ActionButton } from '@storefront/ui-kit/loaders/ActionButton';
import { ItemImages } from '@storefront/ui-kit/media/ItemImages';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AddPhoto } from './components/AddPhoto';
import { RETURN_COPIES, RETURN_REASONS } from './copies';
import { useReturnOrder } from './logic/useReturnOrder';
import { useReturnHeader } from './useReturnHeader';

type Props = NativeStackScreenProps<SharedRoutes, 'SelectReturnReason'>;

/** Why something is given back, and where the money shall go. */
export function SelectReturnReasonScreen({ route }: Props) {
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const order = route.params.order as Order;
  const form = useReturnOrder(order, route.params.selectedItems as OrderLine[] | undefined);
  useReturnHeader(RETURN_COPIES.REASON_HEADER, order.id);

  return (
    <KeyboardAwareView>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={{ backgroundColor: value['color-background-secondary'] }}
      >
        <Container style={[styles.page, { paddingBottom: bottom + 16 }]}>
          <Card style={styles.card}>
            <View style={styles.row}>
              <ItemImages imageIds={form.selectedItemsImageIds} />
              <Text
                category="b1"
                weight="medium"
                numberOfLines={2}
                ellipsizeMode="middle"
                style={styles.text}
              >
                {form.itemsTitle}
              </Text>
            </View>
            <Divider />
            <Text category="b1" weight="bold">
              {RETURN_COPIES.REASON_TITLE}
            </Text>
            {RETURN_REASONS.map((reason, index) => {
              const select = () => form.setSelectedReasonIndex(index);
              return (
                <Pressable key={reason} accessible={false} onPress={select} style={styles.row}>
                  <RadioButton
                    checked={index === form.selectedReasonIndex}
                    onChange={select}
                    aria-label={reason}
                  />
                  <Text category="b2" style={styles.text}>
                    {reason}
                  </Text>
                </Pressable>
              );
            })}
            <Divider />
            <Input
              value={form.comments}
              onChangeText={form.setComments}
              placeholder={RETURN_COPIES.COMMENT_PLACEHOLDER}
              multiline
              maxLength={200}
              showCounter
              style={styles.comments}
            />
            <AddPhoto selectedMedia={form.selectedMedia} setSelectedMedia={form.setSelectedMedia} />
            <Divider />
            <Text category="b1" weight="bold">
              {RETURN_COPIES.PHONE_TITLE}
            </Text>
            <Input
              value={form.phoneNumber}
              onChangeText={form.setPhoneNumber}
              placeholder={RETURN_COPIES.PHONE_PLACEHOLDER}
              maxLength={10}
              keyboardType="number-pad"
            />
            <Text category="b3" color="medium">
              {RETURN_COPIES.REFUND_INFO}
            </Text>
            <ActionButton
              loading={form.isLoading}
              disabled={form.isBtnDisabled || form.isLoading}
              onPress={form.onSendPress}
            >
              {RETURN_COPIES.SEND_MESSAGE}
            </ActionButton>
          </Card>
          <Text category="b3" color="medium">
            {RETURN_COPIES.DISCLAIMER}
          </Text>
        </Container>
      </ScrollView>
    </KeyboardAwareView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingTop: 16 },
  card: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
  comments: { height: 104 },
});
