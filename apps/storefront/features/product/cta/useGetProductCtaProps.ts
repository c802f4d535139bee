import type { ButtonColor } from '@storefront/design/controls/Button';
import type { IconName } from '@storefront/design/icons/icons';
import { useLocalCart } from '@storefront/features/cart/data/useLocalCart';
import { useLocalCartItem } from '@storefront/features/cart/data/useLocalCartItem';
import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useGetProduct } from '../data/useGetProduct';
import { variantsOf } from '../data/variants';
import { ctaImpression, productFacts, useCartFacts } from './ctaEvents';
import { ctaStateOf, ctaTextOf, type ProductCtaState } from './ctaState';
import { useCustomNavigation } from './useCustomNavigation';
import { useEnquireActionHandler } from './useEnquireActionHandler';

type Look = {
  color?: ButtonColor;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  elevation?: number;
};

type Props = {
  productId: string;
  storeId?: string;
  /** The id of the variant that the button is for. */
  selectedVariant?: string;
  /** On the product's own page. */
  isPdp?: boolean;
  /** In a list of variants. */
  isVariantList?: boolean;
  /** A line of the cart with what the seller made for this shopper. */
  isCustomCartItem?: boolean;
  customProductDetails?: Pick<ProductRecord, 'productType'>;
  /** What a line of the cart says of its product, which no screen may have loaded. */
  cartLine?: Partial<ProductRecord>;
  /** Changes what a line of the cart was answered with. */
  isEditForm?: boolean;
  variantIdForEdit?: string;
  /** Of the line in the cart. */
  itemStatus?: string;
  /** The widget that the card stands in. */
  sfWidget?: string;
  productActionCtaName?: string;
  /** Wins over the button's own look. */
  buttonProps?: Look;
  onAdd?: () => void;
  onRemoveOrDecrement?: () => void;
  onEnquire?: () => void;
  callBeforeNavigation?: () => void;
};

export type ProductCtaProps = ReturnType<typeof useGetProductCtaProps>;

export const EmptyFunction = () => {};

const FILLED: readonly (ButtonColor | undefined)[] = ['primary', 'rn_dls_primary'];

/** On its page a product's button is filled; elsewhere it is a plain one, but a stepper among variants is filled, too. */
function colorsOf(
  state: ProductCtaState,
  { isPdp, isVariantList, buttonProps }: Pick<Props, 'isPdp' | 'isVariantList' | 'buttonProps'>,
) {
  const isFilled = isPdp || (isVariantList && state === 'COUNTER');
  const color = buttonProps?.color ?? (isFilled ? 'primary' : 'tertiary');
  if (state === 'UNAVAIALBLE') {
    const [ink, background] = isPdp
      ? ['color-basic-0', 'color-basic-30']
      : ['color-basic-30', 'color-basic-0'];
    return { ink, background, color };
  }
  return { ink: FILLED.includes(color) ? 'color-basic-0' : 'color-primary', color };
}

/** What a product's button says, looks like and does, for its card to hand to `ProductCta`. */
export function useGetProductCtaProps(props: Props) {
  const { productId, storeId = '0', selectedVariant, isPdp = false } = props;
  const { sfWidget, itemStatus, productActionCtaName, buttonProps, onAdd, onRemoveOrDecrement } = props;
  const { isEditForm, isCustomCartItem = false, variantIdForEdit, callBeforeNavigation } = props;
  const store = useStoreInfo(false);
  const slug = store?.slug ?? '';
  const navigation = useCustomNavigation();
  const enquire = useEnquireActionHandler(props);
  const { cartId, billAmount } = useCartFacts(storeId);

  const product = useGetProduct(productId);
  const known = product ?? props.cartLine;
  const productType = props.customProductDetails?.productType ?? known?.productType;
  const variants = variantsOf(product);
  const variant = variants.find(({ id }) => id === selectedVariant);
  const price = selectedVariant && product ? variant?.price : known?.price;

  const { items } = useLocalCart(storeId);
  const [total, , , isInCart] = useLocalCartItem({ storeId, itemId: productId, productType });
  const line = items.find(({ id, variantId }) => id === productId && variantId === selectedVariant);

  const hasWidgetVariants = !!sfWidget && variants.length > 0;
  const ctaState = ctaStateOf({
    productType,
    price,
    isInStock: !!known?.inStock && variant?.available !== false,
    isInCart: isInCart(selectedVariant),
    hasWidgetVariants,
    isPdp,
    isEditForm,
    isCustomCartItem,
  });
  const ctaText = ctaTextOf(ctaState, { productType, hasWidgetVariants, itemStatus });
  const { ink, background, color } = colorsOf(ctaState, props);

  const redirect = () => {
    callBeforeNavigation?.();
    navigation?.navigate('Product', { id: productId, slug, variantId: selectedVariant });
  };
  const edit = () => {
    const line = { id: productId, slug, isEditMode: true, variantId: variantIdForEdit };
    if (productType === 'APPOINTMENT')
      navigation?.navigate('SlotSelection', { ...line, isCustom: isCustomCartItem });
    else navigation?.navigate('ProductForms', { ...line, storeId: store?.storeId ?? storeId });
  };
  const handlers: Record<ProductCtaState, (() => void) | undefined> = {
    EDIT: edit,
    REMOVE: onRemoveOrDecrement,
    UNAVAIALBLE: EmptyFunction,
    SHOW_VARIANTS: onAdd,
    ENQUIRE: enquire,
    COUNTER: EmptyFunction,
    ADD: onAdd,
    REDIRECT: redirect,
  };

  const isIconShown = isPdp && (ctaState === 'ADD' || ctaState === 'REDIRECT');
  return {
    type: productType,
    isEditForm,
    productId,
    storeId,
    productActionCtaName,
    ctaState,
    ctaText,
    ctaIcon: (isIconShown ? 'AddToCart' : undefined) as IconName | undefined,
    ctaIconColor: ink,
    ctaTextColor: ink,
    ctaColor: color,
    ctaBackground: background,
    ctaStyle: buttonProps?.style,
    ctaTextStyle: buttonProps?.textStyle,
    ctaElevation: buttonProps?.elevation,
    quantity: selectedVariant ? (line?.quantity ?? 0) : total,
    singleActionHandler: handlers[ctaState] ?? EmptyFunction,
    incrementActionHandler: onAdd ?? EmptyFunction,
    decrementActionHandler: onRemoveOrDecrement ?? EmptyFunction,
    impressionEvent: () =>
      Analytics.impressionEvent({
        category: ctaImpression(productActionCtaName),
        context: {
          ctaText,
          productId: product?.id,
          variantId: selectedVariant,
          ctaState,
          ...productFacts(product),
          isItemAvailable: product?.inStock,
          sfWidget,
          cartId,
          billAmount,
          cartItemStatus: itemStatus,
        },
      }),
  };
}
