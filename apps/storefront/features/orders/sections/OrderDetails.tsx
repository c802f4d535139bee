import { useNavigation } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { getProductFallbackImages } from '@storefront/features/product/data/getProductFallbackImages';
import { getSelectedVariants } from '@storefront/features/product/data/variants';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { STORE_BRAND_FALLBACK } from '@storefront/shell/constants/mediaIds';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { StoreMedia } from '@storefront/ui-kit/media/StoreMedia';
import { RenderHTMLDescription } from '@storefront/ui-kit/rich-text/RenderHTMLDescription';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { Card } from '@storefront/ui-kit/widgets/Card';
import type { Ref } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View, type ViewInstance } from 'react-native';
import { isAwaitingPayment } from '../data/isAwaitingPayment';
import type { Order, OrderLine, OrderStore } from '../data/Order';
import { convertToReadableDateAndTime } from '../data/readableTimes';
import { useDownloadFile } from '../data/useDownloadFile';
import { ORDER_EVENTS } from '../events';
import { GoogleMeetDetails } from './GoogleMeetDetails';

type Props = {
  order: Order;
  /** A reference to the list of items, to which the page can scroll. */
  listRef?: Ref<ViewInstance>;
};

const ORDER_DETAILS_DEFAULT_COLOR = '#FF5200';
const SLOT_FORMAT = 'dd MMM, hh:mm a';
const IMAGE_SIZE = 84;
const NARROW = 380;

/** The bought items with everything that their buyer needs: time, file, link and the seller's note. */
export function OrderDetails({ order, listRef }: Props) {
  const { value } = useTheme();
  return (
    <Card style={styles.card}>
      <Text category="b1" weight="bold" role="heading">
        Your Order Details
      </Text>
      <DashBorderLine type="dotted" borderColor={value['color-basic-30']} style={styles.line} />
      <View ref={listRef} style={styles.card}>
        {order.items.map((line, position) => (
          <OrderedItem
            key={`${line.item.id} ${line.item.variantId}`}
            order={order}
            line={line}
            position={position}
          />
        ))}
      </View>
    </Card>
  );
}

type ItemProps = { order: Order; line: OrderLine; position: number };

function OrderedItem({ order, line, position }: ItemProps) {
  const { id: orderId, status: orderStatus, orderType, storeDetails, metadata } = order;
  const { name, imageIds, variantOptionValues, confirmationMessage, productDuration } = line.item;
  const appointmentLink = metadata?.appointmentLink;
  const slot = line.slot?.start ? convertToReadableDateAndTime(line.slot.start, SLOT_FORMAT) : '';
  const { value, unit } = productDuration ?? {};
  const duration = value && unit ? `${value} ${unit}` : '';
  const variants = getSelectedVariants(variantOptionValues);
  const size = { width: IMAGE_SIZE, height: IMAGE_SIZE };

  const tellSeen = (isInView: boolean) => {
    if (!isInView) return;
    Analytics.impressionEvent({
      category: ORDER_EVENTS.ITEM,
      label: orderId,
      context: {
        position,
        vendorId: storeDetails.name,
        orderStatus,
        orderId,
        meetJoinPresent: Boolean(appointmentLink),
      },
    });
  };

  return (
    <InView onChange={tellSeen} style={styles.item}>
      <View style={styles.product}>
        <StoreMedia
          mediaId={getMediaUrl(imageIds?.[0] ?? getProductFallbackImages(orderType), size, true)}
          disableVideoPlay
          resizeMode="cover"
          style={[size, styles.image]}
        />
        <View style={styles.texts}>
          <Text category="b2" weight="bold" numberOfLines={2}>
            {name}
          </Text>
          {(slot !== '' || duration !== '') && (
            <Text category="b3" color="medium">
              {slot && duration ? `${slot} ,${duration}` : slot || duration}
            </Text>
          )}
          {variants !== '' && <Text category="b3" color="medium">{` (${variants})`}</Text>}
          <ItemActions order={order} line={line} />
        </View>
      </View>
      {!!appointmentLink && orderStatus === 'ACCEPTED' && (
        <GoogleMeetDetails appointmentLink={appointmentLink} orderId={orderId} />
      )}
      {!!confirmationMessage && <SellerNote store={storeDetails} text={confirmationMessage} />}
    </InView>
  );
}

function ItemActions({ order, line }: Omit<ItemProps, 'position'>) {
  const { value } = useTheme();
  const { width } = useWindowDimensions();
  const navigation = useNavigation<StorefrontNavigation>();
  const downloadFile = useDownloadFile();
  const { id: orderId, status: orderStatus, storeDetails } = order;
  const { item, form = [] } = line;
  const asset = isAwaitingPayment(order) ? undefined : item.digitalAssetInfo;
  const event = { label: orderId, context: { orderId, orderStatus } };
  const pill = [styles.pill, { paddingHorizontal: width < NARROW ? 4 : 12 }];

  const openForm = () => {
    Analytics.clickEvent({ category: ORDER_EVENTS.VIEW_FORM, ...event });
    navigation.navigate('ProductForms', {
      id: item.id,
      slug: storeDetails.slug ?? '',
      storeId: storeDetails.id,
      formData: JSON.stringify([form]),
      isEditMode: false,
    });
  };
  const download = () => {
    Analytics.clickEvent({ category: ORDER_EVENTS.DOWNLOAD, ...event });
    downloadFile(asset);
  };

  if (!form.length && !asset) return null;
  return (
    <View style={styles.actions}>
      {form.length > 0 && (
        <Pressable
          accessibilityRole="button"
          hitSlop={4}
          onPress={openForm}
          style={[pill, { borderColor: ORDER_DETAILS_DEFAULT_COLOR }]}
        >
          <SvgIcon icon="Eye" width={20} height={20} color={ORDER_DETAILS_DEFAULT_COLOR} />
          <Text category="b3" weight="bold" color={ORDER_DETAILS_DEFAULT_COLOR}>
            View Form
          </Text>
        </Pressable>
      )}
      {asset && (
        <Pressable
          accessibilityRole="button"
          hitSlop={4}
          onPress={download}
          style={[pill, { borderColor: value['color-positive'], backgroundColor: value['color-positive'] }]}
        >
          {asset.type === 'ASSET' && <SvgIcon icon="Download" width={18} height={18} color="color-basic-0" />}
          <Text category="b3" weight="bold" color="color-basic-0">
            {asset.type === 'ASSET' ? 'Download' : 'View Link'}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

function SellerNote({ store, text }: { store: OrderStore; text: string }) {
  const { value } = useTheme();
  const picture = store.settings.backgroundImageId ?? STORE_BRAND_FALLBACK;
  return (
    <View style={[styles.note, { backgroundColor: value['color-background-secondary'] }]}>
      <View style={styles.noteHead}>
        <StoreMedia
          mediaId={getMediaUrl(picture, { width: 34, height: 34 }, true)}
          resizeMode="cover"
          style={[styles.avatar, { borderColor: value['color-primary'] }]}
        />
        <Text category="b2" weight="bold" numberOfLines={2} style={styles.noteTitle}>
          {`You have a note from ${store.name}...`}
        </Text>
      </View>
      <RenderHTMLDescription description={text} customBodyStyle={styles.noteText} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  line: { marginTop: 0 },
  item: { gap: 16 },
  product: { flexDirection: 'row', gap: 16 },
  image: { borderRadius: 10 },
  texts: { flex: 1, gap: 4 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: 4 },
  pill: {
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    borderWidth: 1,
    borderRadius: 14,
  },
  note: { padding: 16, borderRadius: 12 },
  noteHead: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  noteTitle: { width: '60%' },
  noteText: { fontWeight: '500' },
  avatar: { width: 40, height: 40, borderRadius: 20, borderWidth: 3 },
});
