import type { CustomMessageProps } from '@chat/views/ChatRenderContext';
import { useNavigation } from '@react-navigation/native';
import { Button } from '@storefront/design/controls/Button';
import { Text } from '@storefront/design/text/Text';
import { clearCartDialog } from '@storefront/features/cart/data/clearCartDialog';
import { getCanAddOrBookProduct } from '@storefront/features/cart/data/getCanAddOrBookProduct';
import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import { useLocalCartItem } from '@storefront/features/cart/data/useLocalCartItem';
import { convertToReadableDateAndTime } from '@storefront/features/orders/data/readableTimes';
import { canAddProductWithPrice } from '@storefront/features/product/data/canAddProductWithPrice';
import {
  readProductSelectedData,
  resetProductSelectedData,
} from '@storefront/features/product/data/productSelectedData';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { fireMetaPixelEvents } from '@storefront/shell/ad-pixel/metaPixel';
import {
  META_PIXEL_CONTENT_CATEGORY,
  META_PIXEL_EVENT_NAMES,
} from '@storefront/shell/ad-pixel/metaPixelNames';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { ZERO_PRICE } from '@storefront/shell/constants/common';
import { getProductPath } from '@storefront/shell/getProductPath';
import { formatNumberWithIndianSystem, isNumber } from '@storefront/ui-kit/format/numbers';
import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { StoreMedia } from '@storefront/ui-kit/media/StoreMedia';
import { useOpenDialog } from '@storefront/ui-kit/overlays/createDialog';
import { FreeTag } from '@storefront/ui-kit/widgets/FreeTag';
import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CARD_COPIES } from '../../copies';
import type { SharedProduct } from '../../data/CustomMessage';
import { CHAT_EVENTS } from '../../events';
import { getCTAText } from '../../logic/getCTAText';
import { useCardWidth } from './useCardWidth';

const PICTURE = { width: 70, height: 84 };

const rupees = (amount: number) => formatNumberWithIndianSystem(amount, { showRupeeSymbol: true });

/** A product that the seller offers; the shopper can buy or book it right here. */
export function ProductShareMessage(props: CustomMessageProps) {
  const { id, name } = props.message.payload as Partial<SharedProduct>;
  return id && name ? <Offer {...props} /> : null;
}

function Offer({ message, conversationMeta, blocked, deleted }: CustomMessageProps) {
  const width = useCardWidth();
  const product = message.payload as SharedProduct;
  const { price, discountPrice, productType, variantId } = product;
  const { storeId, slug, openCart, openProduct, openSlots } = usePlaces(product, conversationMeta?.storeSlug);
  const offerToClear = useOpenDialog(clearCartDialog);
  const [, add, , isInCart] = useLocalCartItem({
    storeId,
    itemId: product.id,
    custom: product.custom === true,
    productType: productType ?? 'PHYSICAL',
  });

  const isHeld = isInCart(variantId);
  const buttonPrice = isNumber(discountPrice) ? discountPrice : price;
  const canBuy = !blocked && !deleted;
  const event = {
    category: CHAT_EVENTS.BUY,
    label: product.id,
    context: { productId: product.id, productType, price, discountPrice, variantId },
  };
  const tellOfSight = useEffectEvent(() => price && !isHeld && Analytics.impressionEvent(event));
  useEffect(() => void tellOfSight(), []);

  function buy() {
    const { suggestedTime } = product;
    const chosen = readProductSelectedData(product.id);
    const slot = chosen.slot ?? (suggestedTime ? { start: suggestedTime } : undefined);
    add(variantId, { slot, itemForm: chosen.formData }, true);
    fireMetaPixelEvents(META_PIXEL_EVENT_NAMES.ADD_TO_CART, {
      content_name: product.name,
      value: String(discountPrice ?? price),
      content_category: META_PIXEL_CONTENT_CATEGORY.CHAT,
    });
    if (productType === 'APPOINTMENT' && !suggestedTime) return openSlots();
    openCart();
    resetProductSelectedData(product.id);
  }

  function press() {
    const cartItems = LocalCartManager.getInstance().cartOf(storeId).items;
    const rule = getCanAddOrBookProduct({ productId: product.id, price, productType, cartItems });
    Analytics.clickEvent(event);
    if (rule.canAdd) return buy();
    offerToClear({ storeId, descriptionPrefix: rule.prefixText ?? '', onClearCartCallback: buy });
  }

  return (
    <View style={[styles.card, { width }]}>
      <Pressable
        accessibilityRole="button"
        disabled={product.custom}
        onPress={openProduct}
        style={styles.product}
      >
        <View style={styles.texts}>
          {product.custom && <Text category="b3">{CARD_COPIES.CUSTOM_PRODUCTS}</Text>}
          <Text
            category="b1"
            weight="bold"
            numberOfLines={2}
            color={product.custom ? 'high' : 'color-primary'}
          >
            {product.name}
          </Text>
          {!!product.variantLabel && <Text category="b3">{product.variantLabel}</Text>}
          {(discountPrice === ZERO_PRICE || price === ZERO_PRICE) && <FreeTag />}
          {!!discountPrice && !!product.discountPercentage && (
            <Text category="b2" weight="bold">
              {`${rupees(discountPrice)} (${product.discountPercentage}% Off)`}
            </Text>
          )}
        </View>
        <Picture {...product} />
      </Pressable>
      <Details {...product} />
      {!isHeld && canAddProductWithPrice(productType, price) && (
        <Button
          disableElevation
          disabled={!canBuy}
          onPress={press}
          textStyle={[styles.buy, !canBuy && styles.struck]}
        >
          {getCTAText(productType, buttonPrice) + (buttonPrice ? rupees(buttonPrice) : '')}
        </Button>
      )}
      {isHeld &&
        (slug ? (
          <Button disableElevation onPress={openCart} textStyle={styles.buy}>
            {CARD_COPIES.VIEW_CART}
          </Button>
        ) : (
          <Text category="b2" numberOfLines={1}>
            {CARD_COPIES.IN_CART}
          </Text>
        ))}
    </View>
  );
}

/** The links of the card: within the open store, otherwise to the store of the conversation. */
function usePlaces(product: SharedProduct, conversationSlug?: string) {
  const navigation = useNavigation<StorefrontNavigation>();
  const store = useStoreInfo(false);
  const { id, variantId, storeId = '0', custom } = product;
  const slug = store?.slug ?? conversationSlug;
  const openStore = (initialPath: string) => slug && navigation.navigate('RaviRurev', { slug, initialPath });

  return {
    storeId,
    slug,
    openCart() {
      if (store) navigation.navigate('Home', { screen: 'Cart', params: undefined });
      else openStore('cart');
    },
    openProduct() {
      if (store) navigation.navigate('Product', { id, slug: store.slug, variantId });
      else if (slug) openStore(getProductPath(id, slug, variantId));
    },
    openSlots: () =>
      slug && navigation.navigate('SlotSelection', { id, slug, storeId, isCustom: custom, isEditMode: true }),
  };
}

function Picture({ imageId, imageUrl }: SharedProduct) {
  const url = imageId
    ? getMediaUrl(imageId, { ...PICTURE, qualityAuto: 'good', quality: 100 }, true)
    : imageUrl;
  return url ? <StoreMedia mediaId={url} {...PICTURE} disableVideoPlay style={styles.picture} /> : null;
}

function Details({ suggestedTime, duration, digitalAssetType }: SharedProduct) {
  const length = duration && `${duration.value} ${duration.unit}`;
  const time = suggestedTime
    ? convertToReadableDateAndTime(suggestedTime) + (length ? ` (${length})` : '')
    : length;
  return (
    <>
      {!!time && <Text category="b2">{time}</Text>}
      {!!digitalAssetType && <Text category="b2">{digitalAssetType}</Text>}
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, borderRadius: 12 },
  product: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  texts: { flexShrink: 1, gap: 4 },
  picture: { borderRadius: 8, overflow: 'hidden' },
  buy: { fontSize: 18 },
  struck: { textDecorationLine: 'line-through' },
});
