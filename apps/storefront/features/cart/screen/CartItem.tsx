import { LinearGradient } from '@platform/LinearGradient';
import { useOnMount } from '@platform/useOnMount';
import { useNavigation } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { ProductCta } from '@storefront/features/product/cta/ProductCta';
import { ProductVariantValuesLabel } from '@storefront/features/product/cta/variants/ProductVariantValuesLabel';
import { getProductFallbackImages } from '@storefront/features/product/data/getProductFallbackImages';
import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { fireMetaPixelEvents } from '@storefront/shell/ad-pixel/metaPixel';
import {
  META_PIXEL_CONTENT_CATEGORY,
  META_PIXEL_EVENT_NAMES,
} from '@storefront/shell/ad-pixel/metaPixelNames';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { StoreMedia } from '@storefront/ui-kit/media/StoreMedia';
import { useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { CART_V2_ERRORS_STATUS } from '../data/cartStatus';
import type { AppointmentSlot, ItemForm } from '../data/LocalCart';
import { useLocalCartItemDelete } from '../data/useLocalCart';
import { CART_SCREEN_EVENTS } from '../events';
import { DeleteProductConfirmationDialog } from './DeleteProductConfirmationDialog';
import { LinePrice } from './LinePrice';
import { SelectedSlotData } from './SelectedSlotData';

type Props = {
  storeId: string;
  storeSlug: string;
  cartId: string;
  id: string;
  name: string;
  /** The price of one piece, in rupees. */
  price?: number;
  discountedPrice?: number;
  quantity: number;
  type?: ProductRecord['productType'];
  /** The seller made it for this shopper. */
  isCustom?: boolean;
  inStock: boolean;
  variantId?: string;
  variants?: readonly string[];
  itemForm?: ItemForm;
  slot?: AppointmentSlot;
  productDuration?: ProductRecord['productDuration'];
  itemStatus?: string;
  productImageId?: string;
  /** The product has changed: it must be removed and added again. */
  isChanged?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const DEFAULTS = {
  DESKTOP_IMG_SIZE: 84,
  COUNTER_WIDTH: 96,
  DESKTOP_PRICE_CONTAINER_WIDTH: 75,
  MAX_DESKTOP_PRODUCT_TITLE_LENGTH: '50%',
  GRADIENT_COLORS: ['transparent', '#FAEBE9'],
  TRANSPARENT_GRADIENT_COLORS: ['transparent', 'transparent'],
  GRADIENT_LOCATIONS: [0.3, 1],
  GRADIENT_START_POINT: { x: 0, y: 0.2 },
  GRADIENT_END_POINT: { x: 0.5, y: 0.3 },
} as const;

const LOST_SLOT = ['ITEM_SLOT_UNAVAILABLE', 'ITEM_SLOT_EXPIRED'];

/** One line of the cart with its controls. */
export function CartItem({ style, ...line }: Props) {
  const { id, storeId, cartId, type, variantId, itemForm, inStock, isCustom, isChanged, itemStatus } = line;
  const { value } = useTheme();
  const isLarge = useIsDesktop();
  const signedIn = useSignedIn();
  const navigation = useNavigation<StorefrontNavigation>();
  const [isRemovalOpen, setIsRemovalOpen] = useState(false);
  const deleteLine = useLocalCartItemDelete({ storeId, itemId: id });

  const needsAction = CART_V2_ERRORS_STATUS.includes(itemStatus ?? '');
  const isSlotLost = type === 'APPOINTMENT' && LOST_SLOT.includes(itemStatus ?? '');
  const isOut = !isChanged && !inStock;
  const looksUnavailable = (isOut && !isCustom) || isSlotLost;
  const isEditShown = inStock && (needsAction || !!itemForm?.length || type === 'APPOINTMENT');

  const label = signedIn ? cartId : '';
  useOnMount(() => {
    const { REMOVE_ITEM, QUANTITY } = CART_SCREEN_EVENTS;
    const isCounted = inStock && !isCustom;
    if (!isCounted || line.quantity)
      Analytics.impressionEvent({ category: isCounted ? QUANTITY : REMOVE_ITEM, label, context: id });
  });

  const reportStep = (button: string) =>
    Analytics.clickEvent({ category: CART_SCREEN_EVENTS.QUANTITY, label, context: `${id}, ${button}` });
  const tellOfAdd = () => {
    reportStep('increase-btn');
    fireMetaPixelEvents(META_PIXEL_EVENT_NAMES.ADD_TO_CART, {
      content_name: cartId,
      value: JSON.stringify(line.price),
      content_category: META_PIXEL_CONTENT_CATEGORY.CART,
    });
  };
  const deleteIt = () => {
    Analytics.clickEvent({ category: CART_SCREEN_EVENTS.DELETE_ITEM, label: cartId, context: id });
    deleteLine(variantId);
  };
  const openProduct = () => navigation.navigate('Product', { slug: line.storeSlug, id });

  const cta = {
    // The cart may show a product that isn't in the data cache yet.
    product: {
      id,
      storeId,
      inStock,
      productType: type,
      name: line.name,
      price: line.price,
      mediaIds: line.productImageId ? [line.productImageId] : [],
    },
    line: {
      variantId,
      itemForm,
      status: itemStatus,
      isCustom,
      askToRemove: isCustom ? () => setIsRemovalOpen(true) : undefined,
    },
    textStyle: styles.buttonText,
  };
  const button = [styles.button, { borderColor: value['color-basic-15'] }];

  const price = (
    <LinePrice price={line.price} discountedPrice={line.discountedPrice} quantity={line.quantity} />
  );
  const details = (
    <Pressable disabled={isCustom} onPress={openProduct} style={[styles.name, isLarge && styles.largeName]}>
      <Text category="b2" weight="bold" numberOfLines={isCustom ? undefined : 2}>
        {line.name}
      </Text>
      <ProductVariantValuesLabel values={line.variants} textProps={{ color: 'low' }} />
      <SelectedSlotData slot={line.slot} productDuration={line.productDuration} />
    </Pressable>
  );
  const actions = (
    <View style={[styles.actions, isLarge && styles.largeActions]}>
      {inStock && !isChanged && (
        <ProductCta
          {...cta}
          place="cart"
          onAdd={tellOfAdd}
          onRemove={() => reportStep('decrease-btn')}
          style={state => [button, state === 'COUNTER' && styles.counter]}
        />
      )}
      {isEditShown && <ProductCta {...cta} place="edit" style={button} />}
      {isOut && (
        <Pressable accessibilityRole="button" accessibilityLabel="Delete item" hitSlop={6} onPress={deleteIt}>
          <SvgIcon icon="Bin" color="color-critical-400" />
        </Pressable>
      )}
    </View>
  );

  return (
    <LinearGradient
      colors={[...(looksUnavailable ? DEFAULTS.GRADIENT_COLORS : DEFAULTS.TRANSPARENT_GRADIENT_COLORS)]}
      locations={[...DEFAULTS.GRADIENT_LOCATIONS]}
      start={DEFAULTS.GRADIENT_START_POINT}
      end={DEFAULTS.GRADIENT_END_POINT}
      style={[styles.row, style]}
    >
      <ItemImage {...line} isVeiled={looksUnavailable || isChanged} openProduct={openProduct} />
      {isLarge ? (
        <View style={styles.largeBody}>
          {details}
          {actions}
          <View style={styles.largePrice}>{price}</View>
        </View>
      ) : (
        <View style={styles.body}>
          {details}
          <Pressable disabled={isCustom} onPress={openProduct}>
            {price}
          </Pressable>
          {actions}
        </View>
      )}
      <DeleteProductConfirmationDialog
        showModal={isRemovalOpen}
        closeModal={() => setIsRemovalOpen(false)}
        storeId={storeId}
        itemId={id}
      />
    </LinearGradient>
  );
}

type ImageProps = Pick<
  Props,
  'id' | 'name' | 'cartId' | 'inStock' | 'isCustom' | 'productImageId' | 'type'
> & {
  isVeiled?: boolean;
  openProduct: () => void;
};

function ItemImage({ id, name, cartId, inStock, isCustom, productImageId, type, ...rest }: ImageProps) {
  const { value } = useTheme();
  const { width } = useWindowDimensions();
  const isLarge = useIsDesktop();
  const size = isLarge ? DEFAULTS.DESKTOP_IMG_SIZE : Math.round(0.3 * width);

  const press = () => {
    Analytics.clickEvent({
      category: CART_SCREEN_EVENTS.PRODUCT_IMAGE,
      label: cartId,
      context: { product_id: id, is_available: inStock ? 1 : 0 },
    });
    rest.openProduct();
  };
  return (
    <Pressable
      accessibilityRole={isCustom ? undefined : 'button'}
      accessibilityLabel={name}
      disabled={isCustom}
      onPress={press}
      style={[
        styles.picture,
        { width: size, height: size, borderRadius: isLarge ? 8 : 12, borderColor: value['color-basic-15'] },
      ]}
    >
      <StoreMedia
        mediaId={getMediaUrl(
          productImageId || getProductFallbackImages(type),
          { width: size, height: size },
          true,
        )}
        width={size}
        height={size}
        resizeMode="cover"
        disableVideoPlay
      />
      {rest.isVeiled && !!productImageId && (
        <View
          pointerEvents="none"
          style={[StyleSheet.absoluteFill, styles.veil, { backgroundColor: value['color-basic-15'] }]}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: SpacingValue['space-small'],
    paddingVertical: SpacingValue['space-small'],
  },
  picture: { borderWidth: 1, overflow: 'hidden' },
  veil: { opacity: 0.55 },
  body: { flex: 1, gap: SpacingValue['space-x-small'] },
  largeBody: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SpacingValue['space-medium'] },
  name: { gap: 4 },
  largeName: { flex: 1, maxWidth: DEFAULTS.MAX_DESKTOP_PRODUCT_TITLE_LENGTH },
  largePrice: { width: DEFAULTS.DESKTOP_PRICE_CONTAINER_WIDTH },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: SpacingValue['space-x-small'],
    marginTop: 'auto',
  },
  largeActions: { flex: 1, justifyContent: 'flex-end', marginTop: 0 },
  button: {
    minWidth: 68,
    height: 32,
    minHeight: 32,
    paddingVertical: 0,
    paddingHorizontal: 12,
    borderRadius: 8,
    borderWidth: 1,
  },
  buttonText: { fontSize: 14 },
  counter: { width: DEFAULTS.COUNTER_WIDTH, paddingHorizontal: 0 },
});
