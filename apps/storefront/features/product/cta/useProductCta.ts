import { getCanAddOrBookProduct } from '@storefront/features/cart/data/getCanAddOrBookProduct';
import type { ItemForm } from '@storefront/features/cart/data/LocalCart';
import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import { useLocalCart } from '@storefront/features/cart/data/useLocalCart';
import { useLocalCartItem } from '@storefront/features/cart/data/useLocalCartItem';
import type { ProductRecord, ProductVariant } from '@storefront/features/store/data/CatalogView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useRef } from 'react';
import { canAddProductWithPrice } from '../data/canAddProductWithPrice';
import { useGetProduct } from '../data/useGetProduct';
import { doesProductHaveVariants, variantsOf } from '../data/variants';
import { ctaClick, ctaEventName, ctaImpression, productFacts, useCartFacts } from './ctaEvents';
import { type CtaPlace, ctaStateOf, ctaTextOf, type ProductCtaState } from './ctaState';
import { useCustomNavigation } from './useCustomNavigation';
import { useEnquireActionHandler } from './useEnquireActionHandler';
import { useGetPdpCtaNavigation } from './useGetPdpCtaNavigation';
import { useOfferToClear } from './useOfferToClear';

export type Cta = {
  /** The known part of the product, which may not be in the data cache. */
  product: Pick<ProductRecord, 'id' | 'storeId' | 'name' | 'inStock'> & Partial<ProductRecord>;
  /** The selected variant. Without it, the button of a product with variants asks for one. */
  variant?: ProductVariant | null;
  place: CtaPlace;
  /** The widget that contains the card. */
  sfWidget?: string;
  /** The line of the cart that the button is for. */
  line?: {
    variantId?: string;
    itemForm?: ItemForm;
    status?: string;
    /** The seller made it for this shopper. */
    isCustom?: boolean;
    /** Asks first, where a removal can't be undone. */
    askToRemove?: () => void;
  };
  /** Called after one more was added to the cart. */
  onAdd?: () => void;
  /** Called after one was removed. */
  onRemove?: () => void;
  /** Closes the sheet around the button once the action is done, or another screen opens. */
  onClose?: () => void;
};

/** Presses that are closer together count as a double press. */
const DOUBLE_PRESS_MS = 300;

/**
 * The action that a product's button offers now, and the press that performs it: adding the product or,
 * before that, emptying the cart, choosing a variant or a time, or answering the seller's questions.
 */
export function useProductCta(
  { product: shown, variant, place, sfWidget, line, onAdd, onRemove, onClose }: Cta,
  askForVariant?: () => void,
) {
  const { id: productId, storeId } = shown;
  const variantId = variant?.id ?? line?.variantId;
  const cached = useGetProduct(productId);
  const product = cached ?? shown;
  const productType = line?.isCustom ? shown.productType : product.productType;
  const variants = variantsOf(cached);
  const sold = variants.find(({ id }) => id === variantId);

  const slug = useStoreInfo(false)?.slug ?? '';
  const navigation = useCustomNavigation();
  const { action } = useGetPdpCtaNavigation({ productId, storeId, dorivNavigation: navigation });
  const enquire = useEnquireActionHandler({ product: shown, variantId });
  const offerToClear = useOfferToClear(storeId);
  const { cartId, billAmount } = useCartFacts(storeId);

  const { items } = useLocalCart(storeId);
  const [total, addToCart, takeFromCart, isInCart] = useLocalCartItem({
    storeId,
    itemId: productId,
    productType: productType ?? 'PHYSICAL',
  });
  const quantity = variantId
    ? (items.find(one => one.id === productId && one.variantId === variantId)?.quantity ?? 0)
    : total;

  const hasWidgetVariants = place === 'card' && variants.length > 0;
  const ctaState = ctaStateOf({
    place,
    productType,
    price: variantId && cached ? sold?.price : product.price,
    isInStock: product.inStock && sold?.available !== false,
    isInCart: isInCart(variantId),
    hasWidgetVariants,
    isCustom: line?.isCustom,
  });
  const ctaText = ctaTextOf(ctaState, { productType, hasWidgetVariants, itemStatus: line?.status });
  const pressed = useRef({ at: 0, state: ctaState });
  const chooseVariant = !variant && !line && doesProductHaveVariants(cached) ? askForVariant : undefined;

  const eventName = ctaEventName(place, sfWidget);
  const report = (more: { canAdd?: boolean; counterActionType?: string }) =>
    Analytics.clickEvent({
      category: ctaClick(eventName),
      context: {
        quantity,
        canAdd: more.canAdd,
        ctaText,
        productId,
        selectedVariant: variant?.id,
        ctaState,
        counterActionType: more.counterActionType,
        ...productFacts(cached),
        sfWidget,
        cart: cartId,
        billAmount,
        cartItemStatus: line?.status,
      },
    });

  const askRule = (state?: ProductCtaState) => {
    const { price, discountedPrice } = variant ?? product;
    const cartItems = LocalCartManager.getInstance().cartOf(storeId).items;
    return getCanAddOrBookProduct({
      productId,
      price,
      discountedPrice,
      productType,
      cartItems,
      ctaState: state,
    });
  };

  function add() {
    // A card may still show a product that has lost its price.
    if (place !== 'card' || canAddProductWithPrice(productType ?? 'PHYSICAL', product.price))
      addToCart(variantId, { itemForm: line?.itemForm });
    onAdd?.();
    onClose?.();
  }

  function remove() {
    if (line?.askToRemove) return line.askToRemove();
    takeFromCart(variantId, { itemForm: line?.itemForm });
    onRemove?.();
    onClose?.();
  }

  function edit() {
    const answered = { id: productId, slug, isEditMode: true, variantId };
    if (productType === 'APPOINTMENT')
      navigation?.navigate('SlotSelection', { ...answered, isCustom: line?.isCustom });
    else navigation?.navigate('ProductForms', { ...answered, storeId });
  }

  /** What an add or a removal puts beneath the finger isn't what the second of two quick presses means. */
  function isDoublePress() {
    const { at, state } = pressed.current;
    if (state !== ctaState && Date.now() - at < DOUBLE_PRESS_MS) return true;
    pressed.current = { at: Date.now(), state: ctaState };
    return false;
  }

  function singleActionHandler() {
    if (isDoublePress()) return;
    const { canAdd, prefixText } = askRule(ctaState);
    report({ canAdd });
    switch (ctaState) {
      case 'ADD':
      case 'SHOW_VARIANTS':
        if (!canAdd) offerToClear(prefixText);
        else if (chooseVariant) chooseVariant();
        else action({ variantId, originalCallback: add, callbackBeforeNavigation: onClose });
        break;
      case 'REMOVE':
        // With several variants in the cart, the shopper says which one to remove.
        if (chooseVariant) chooseVariant();
        else remove();
        break;
      case 'ENQUIRE':
        onClose?.();
        enquire();
        break;
      case 'REDIRECT':
        onClose?.();
        navigation?.navigate('Product', { id: productId, slug, variantId });
        break;
      case 'EDIT':
        edit();
    }
  }

  function incrementActionHandler() {
    const { canAdd, prefixText } = askRule();
    report({ canAdd, counterActionType: 'INCREMENT' });
    if (!canAdd) offerToClear(prefixText);
    else if (chooseVariant) chooseVariant();
    else add();
  }

  function decrementActionHandler() {
    if (isDoublePress()) return;
    report({ counterActionType: 'DECREMENT' });
    if (chooseVariant) chooseVariant();
    else remove();
  }

  const impressionEvent = () =>
    Analytics.impressionEvent({
      category: ctaImpression(eventName),
      context: {
        ctaText,
        productId: cached?.id,
        variantId,
        ctaState,
        ...productFacts(cached),
        isItemAvailable: cached?.inStock,
        sfWidget,
        cartId,
        billAmount,
        cartItemStatus: line?.status,
      },
    });

  return {
    ctaState,
    ctaText,
    quantity,
    singleActionHandler,
    incrementActionHandler,
    decrementActionHandler,
    impressionEvent,
  };
}
