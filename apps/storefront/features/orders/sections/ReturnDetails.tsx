import { useNavigation } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { DOT_SEPARATOR, getSelectedVariants } from '@storefront/features/product/data/variants';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { withoutNoise } from '@storefront/ui-kit/format/numbers';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { ImageGalleryList } from '@storefront/ui-kit/media/gallery/ImageGalleryList';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { OrderItemSummary } from '@storefront/ui-kit/widgets/OrderItemSummary';
import { Pressable, StyleSheet, View } from 'react-native';
import { ReturnOrderCloseDetails, ReturnOrderRejectDetails } from '../components/returnRequest';
import { DATE_FORMAT } from '../copies';
import type { Order, OrderLine, ReturnRecord } from '../data/Order';
import { convertToReadableDateAndTime } from '../data/readableTimes';
import { ListWithIcon } from './ListWithIcon';

const CARD_TITLE = 'Return/Exchange details';
const VIEW_ON_CHAT = 'View on chat';
const UNDER_REVIEW = 'Your request is under review';
const MOST_IMAGES = isPlatform('web') ? 10 : undefined;

const dateOf = (seconds?: number) => (seconds ? convertToReadableDateAndTime(seconds, DATE_FORMAT) : '');

/** The shopper's return request and its outcome; nothing for an order without one. */
export function ReturnDetails({ order }: { order: Order }) {
  const { value } = useTheme();
  const request = order.returnDetails?.order;
  if (!request) return null;

  const line = <DashBorderLine borderColor={value['color-basic-15']} style={styles.line} />;
  return (
    <Card style={styles.card}>
      <Text category="b1" weight="bold" role="heading">
        {CARD_TITLE}
      </Text>
      {line}
      <ReturnInfo request={request} storeId={order.storeDetails.id} />
      {line}
      <ReturnItemsList request={request} />
      <DashBorderLine type="solid" borderColor={value['color-basic-15']} style={styles.edgeToEdge} />
      <View style={styles.timeline}>
        <ListWithIcon list={stepsOf(request)} />
      </View>
      <ReturnResolution request={request} />
    </Card>
  );
}

type Props = { request: ReturnRecord };

function ReturnInfo({ request, storeId }: Props & { storeId: string }) {
  const { value } = useTheme();
  const navigation = useNavigation<StorefrontNavigation>();
  const { reason, comments, images = [], createdAt } = request;
  const outline = {
    borderColor: value['color-basic-30'],
    backgroundColor: value['color-background-primary'],
  };

  return (
    <View style={styles.info}>
      <Text category="b2" weight="bold">
        {reason}
      </Text>
      {(!!comments || images.length > 0) && (
        <View style={[styles.bubble, outline]}>
          <View style={[styles.notch, outline]} />
          {!!comments && <Text category="b2" style={styles.italic}>{`“${comments}”`}</Text>}
          <ImageGalleryList images={images} imagesVisible={MOST_IMAGES} />
        </View>
      )}
      <View style={styles.foot}>
        <Pressable
          accessibilityRole="link"
          hitSlop={12}
          onPress={() => navigation.navigate('ChatConversation', { storeId })}
          style={styles.chat}
        >
          <Text category="b3" weight="medium" color="positive">
            {VIEW_ON_CHAT}
          </Text>
          <SvgIcon icon="External" width={16} height={16} color="color-positive" />
        </Pressable>
        <Text category="b3" color="medium">
          {dateOf(createdAt)}
        </Text>
      </View>
    </View>
  );
}

function ReturnItemsList({ request: { items = [], bill } }: Props) {
  const count = `${items.length} ${items.length === 1 ? 'item' : 'items'}`;
  return (
    <View style={styles.items}>
      <Text category="b2" weight="medium">
        {`${count} ${DOT_SEPARATOR} ₹${bill?.finalItemTotal ?? 0}`}
      </Text>
      {items.map(line => (
        <OrderItemSummary key={`${line.item.id} ${line.item.variantId}`} {...summaryOf(line)} />
      ))}
    </View>
  );
}

function summaryOf({ item, quantity }: OrderLine) {
  const { name, price = 0, discountedPrice, imageIds, variantOptionValues = [] } = item;
  const isDiscounted = discountedPrice && discountedPrice !== price;
  const variants = getSelectedVariants(variantOptionValues);
  return {
    productName: name,
    quantity,
    price: withoutNoise(price * quantity),
    discountedPrice: isDiscounted ? withoutNoise(discountedPrice * quantity) : undefined,
    imageId: imageIds?.[0],
    variantText: variants && ` (${variants})`,
  };
}

function stepsOf({ status, createdAt, statusUpdatedAt }: ReturnRecord) {
  if (status === 'PENDING') return [UNDER_REVIEW];
  const accepted = `Accepted return: ${dateOf(createdAt)}`;
  return status === 'IN_PROGRESS' ? [accepted] : [accepted, `Closed at: ${dateOf(statusUpdatedAt)}`];
}

function ReturnResolution({ request: { status, statusUpdatedAt, resolutionDetails } }: Props) {
  if (status === 'REJECTED') {
    return (
      <ReturnOrderRejectDetails
        reason={resolutionDetails?.reason}
        additionalDetails={resolutionDetails?.details}
        rejectedAt={statusUpdatedAt}
        showHeaderText={false}
      />
    );
  }
  if (status !== 'CLOSED') return null;
  return (
    <ReturnOrderCloseDetails
      subStatus={status}
      closedAtEpoch={statusUpdatedAt}
      resolutionDetails={resolutionDetails}
      showHeaderText={false}
    />
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, overflow: 'hidden' },
  line: { marginTop: 0 },
  edgeToEdge: { marginTop: 0, marginHorizontal: -24 },
  info: { gap: 12 },
  bubble: { gap: 12, padding: 12, borderWidth: 1, borderStyle: 'dashed', borderRadius: 12 },
  notch: {
    position: 'absolute',
    top: -6,
    left: 20,
    width: 10,
    height: 10,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    transform: [{ rotate: '45deg' }],
  },
  italic: { fontStyle: 'italic' },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chat: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  items: { gap: 16 },
  timeline: { paddingHorizontal: 12 },
});
