import { timeSince } from '@chat/views/timeSince';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useTheme } from '@storefront/design/theme/useTheme';
import { HeaderText } from '@storefront/ui-kit/widgets/HeaderText';
import { StyleSheet, View } from 'react-native';

type Props = { sellerStatus: 'online' | 'offline' | 'closed'; lastSeenAt?: number };

const ONLINE_COLOR = '#1BA672';

/** Whether the seller is online, or when they last were. */
export function SellerStatusIndicator({ sellerStatus, lastSeenAt }: Props) {
  const { value } = useTheme();
  const [text, marker] = {
    closed: [
      'Permanently closed',
      <SvgIcon key="cross" icon="CrossFilled" width={10} height={10} color="color-critical-200" />,
    ],
    offline: lastSeenAt
      ? [`Last seen ${timeSince(lastSeenAt)}`]
      : ['Offline', <Dot key="dot" color={value['color-basic-30']} />],
    online: ['Online now', <Dot key="dot" color={ONLINE_COLOR} />],
  }[sellerStatus];
  return (
    <View style={styles.row}>
      {marker}
      <HeaderText category="b3" color="medium" numberOfLines={1}>
        {text}
      </HeaderText>
    </View>
  );
}

const Dot = ({ color }: { color: string }) => <View style={[styles.dot, { backgroundColor: color }]} />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
