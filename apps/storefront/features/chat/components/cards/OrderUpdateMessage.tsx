import type { CustomMessageProps } from '@chat/views/ChatRenderContext';
import { useNavigation } from '@react-navigation/native';
import { Text } from '@storefront/design/text/Text';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { decodeHTMLEntities } from '@storefront/ui-kit/format/decodeHTMLEntities';
import { Emoji } from '@storefront/ui-kit/media/Emoji';
import { Pressable, StyleSheet, View } from 'react-native';
import { CARD_COPIES } from '../../copies';
import { CHAT_EVENTS } from '../../events';
import { getOrderCtaText } from '../../logic/getOrderCtaText';
import { SeenCard } from './SeenCard';

type OrderUpdate = {
  orderId: string;
  orderStatus?: string;
  orderType?: string;
  title?: string;
  text?: string;
};

function ctaTextOf({ orderType, orderStatus }: OrderUpdate) {
  if (orderType && orderStatus) return getOrderCtaText({ orderType, orderStatus });
  return orderStatus === 'DELIVERED' ? CARD_COPIES.ORDER_DETAILS : CARD_COPIES.TRACK_ORDER_STATUS_TEXT;
}

/** News about an order, with a link to it. */
export function OrderUpdateMessage({ message, conversationId }: CustomMessageProps) {
  const navigation = useNavigation<StorefrontNavigation>();
  const update = message.payload as OrderUpdate;
  const { orderId, orderStatus, title, text } = update;
  const context = { orderId, orderStatus, messageType: message.type, conversationId };

  const openOrder = () => {
    Analytics.clickEvent({ category: CHAT_EVENTS.CARD, context });
    navigation.navigate('Order', { id: orderId });
  };
  return (
    <SeenCard context={context}>
      <View style={styles.card}>
        {!!title && (
          <Text category="b1" weight="bold" style={styles.text}>
            {title}
          </Text>
        )}
        <Text category="b1" style={styles.text}>
          {decodeHTMLEntities(text)}
        </Text>
        <Pressable
          accessibilityRole="button"
          hitSlop={{ top: 8, bottom: 8 }}
          onPress={openOrder}
          style={styles.cta}
        >
          <Emoji id="here_emoji" width={16} height={16} />
          <Text category="b2" weight="bold" color="color-primary" style={styles.link}>
            {ctaTextOf(update)}
          </Text>
          <Emoji id="here_emoji" width={16} height={16} style={styles.mirrored} />
        </Pressable>
      </View>
    </SeenCard>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 4 },
  text: { textAlign: 'center' },
  cta: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 4 },
  link: { textDecorationLine: 'underline' },
  mirrored: { transform: [{ scaleX: -1 }] },
});
