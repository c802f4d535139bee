import { Text } from '@storefront/design/text/Text';
import type { ThemeColor } from '@storefront/design/theme/colorOf';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Pressable, StyleSheet, View } from 'react-native';
import { CdnImage } from '../media/CdnImage';
import type { ChatMessage } from './ChatMessage';

export type ReturnOrderProps = {
  message: ChatMessage<{
    orderId: string;
    text: string;
    itemsTitle: string;
    comments: string;
    phoneNumber: string;
  }>;
  /** Whether the user of this app sent the message. */
  isPublisher?: boolean;
  onPress?: () => void;
};

type Props = ReturnOrderProps & { label: string; lineColor: ThemeColor };

const WIDTH = 230;

/** A request to return or exchange an order, or the answer to one. */
export function ReturnOrderCard({ message, isPublisher, onPress, label, lineColor }: Props) {
  const { value } = useTheme();
  const { orderId, text, itemsTitle, comments, phoneNumber } = message.payload ?? {};
  if (!orderId || !text) return null;

  const look = {
    backgroundColor: value[isPublisher ? 'color-basic-5' : 'color-primary-50'],
    borderColor: value[isPublisher ? 'color-basic-5' : 'color-primary-dark'],
  };
  const lines = [
    `${label} ${text}`,
    comments && `Comments: ${comments}`,
    phoneNumber && `UPI refund to phone number: ${phoneNumber}`,
  ];

  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.card}>
      <View style={[styles.panel, look]}>
        <CdnImage id="doriv/return_chat" width={WIDTH} height={130} />
        <View style={styles.title}>
          <Text category="b1" weight="bold" color="color-basic-75">
            Return or exchange
          </Text>
          <Text category="b3" color="color-basic-75" numberOfLines={1}>
            {itemsTitle}
          </Text>
        </View>
      </View>
      <View style={styles.lines}>
        {lines.filter(Boolean).map(line => (
          <Text key={line} category="b1" color={lineColor}>
            {line}
          </Text>
        ))}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { width: WIDTH, borderRadius: 12 },
  panel: { gap: 8, marginBottom: 12, borderWidth: 1, borderRadius: 16, overflow: 'hidden' },
  title: { paddingHorizontal: 8, paddingBottom: 12 },
  lines: { gap: SpacingValue['space-xx-large'] },
});
