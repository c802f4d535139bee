import { useOnMount } from '@platform/useOnMount';
import { Text } from '@storefront/design/text/Text';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { Pressable, StyleSheet, View } from 'react-native';
import { CHECKOUT_EVENTS } from '../../data/events';

const COPIES = { SENT_TO: 'Order will be sent to', EMAIL: 'Email', EDIT_DETAILS: 'Edit Details' };

type Props = { name: string; email: string; cartId?: string; onEdit: () => void };

/** The order's recipient. */
export function EditUserDetails({ name, email, cartId, onEdit }: Props) {
  const event = { category: CHECKOUT_EVENTS.EDIT_USER_DETAILS, context: { cartId } };
  useOnMount(() => Analytics.impressionEvent(event));

  if (!name || !email) return null;

  const edit = () => {
    Analytics.clickEvent(event);
    onEdit();
  };
  return (
    <Card style={styles.card}>
      <CdnImage id="doriv/profile-smile" width={30} height={30} />
      <View style={styles.texts}>
        <Text category="b3" color="medium">
          {COPIES.SENT_TO}
        </Text>
        <Text category="b2" weight="bold">
          {name}
        </Text>
        <Text category="b3" color="medium">{`${COPIES.EMAIL}: ${email}`}</Text>
      </View>
      <Pressable accessibilityRole="button" hitSlop={12} onPress={edit}>
        <Text category="b3" weight="bold" color="primary">
          {COPIES.EDIT_DETAILS}
        </Text>
      </Pressable>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
});
