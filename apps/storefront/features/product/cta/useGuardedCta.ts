import { getCanAddOrBookProduct } from '@storefront/features/cart/data/getCanAddOrBookProduct';
import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import type { ProductVariant } from '@storefront/features/store/data/CatalogView';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { DOUBLE_PRESS_MS } from '@storefront/shell/constants/common';
import { useRef, useState } from 'react';
import { useGetProduct } from '../data/useGetProduct';
import { doesProductHaveVariants } from '../data/variants';
import { ctaClick, productFacts, useCartFacts } from './ctaEvents';
import type { ProductCtaState } from './ctaState';
import { useCustomNavigation } from './useCustomNavigation';
import { useGetPdpCtaNavigation } from './useGetPdpCtaNavigation';
import { useOfferToClear } from './useOfferToClear';

export type GuardedCta = {
  productId: string;
  storeId: string;
  ctaState: ProductCtaState;
  ctaText?: string;
  quantity?: number;
  itemStatus?: string;
  sfWidget?: string;
  productActionCtaName?: string;
  singleActionHandler: () => void;
  incrementActionHandler?: () => void;
  decrementActionHandler?: () => void;
  /** A product with variants is chosen in a sheet. */
  showVariants?: boolean;
  /** What the button is for, where a variant is chosen already. */
  selectedVariant?: ProductVariant | null;
  /** Closes the sheet that holds the button. */
  onCloseDialog?: () => void;
};

/** What a press comes to: the add itself, or first an emptied cart, a variant, a time, or answers for the seller. */
export function useGuardedCta(props: GuardedCta) {
  const { productId, storeId, ctaState, selectedVariant } = props;
  const product = useGetProduct(productId);
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const pressedAt = useRef(0);
  const offerToClear = useOfferToClear(storeId);
  const navigation = useCustomNavigation();
  const { action } = useGetPdpCtaNavigation({
    productId,
    storeId,
    dorivNavigation: navigation,
  });
  const { cartId: cart, billAmount } = useCartFacts(storeId);
  const isChosenInSheet = !!props.showVariants && doesProductHaveVariants(product);

  const askRule = (state?: ProductCtaState) =>
    getCanAddOrBookProduct({
      ...(selectedVariant ?? product),
      productId,
      productType: product?.productType,
      cartItems: LocalCartManager.getInstance().cartOf(storeId).items,
      ctaState: state,
    });

  const report = (more: { canAdd?: boolean; counterActionType?: string }) =>
    Analytics.clickEvent({
      category: ctaClick(props.productActionCtaName),
      context: {
        quantity: props.quantity,
        canAdd: more.canAdd,
        ctaText: props.ctaText,
        productId,
        selectedVariant: selectedVariant?.id,
        ctaState,
        counterActionType: more.counterActionType,
        ...productFacts(product),
        sfWidget: props.sfWidget,
        cart,
        billAmount,
        cartItemStatus: props.itemStatus,
      },
    });

  function singleActionHandler() {
    pressedAt.current = Date.now();
    const { canAdd, prefixText } = askRule(ctaState);
    report({ canAdd });
    // Which variant is to go?
    if (ctaState === 'REMOVE' && isChosenInSheet) return setIsSheetOpen(true);
    if (ctaState !== 'ADD' && ctaState !== 'SHOW_VARIANTS') return props.singleActionHandler();
    if (!canAdd) return offerToClear(prefixText);
    if (ctaState === 'SHOW_VARIANTS' || isChosenInSheet) return setIsSheetOpen(true);
    props.onCloseDialog?.();
    action({ variantId: selectedVariant?.id, originalCallback: props.singleActionHandler });
  }

  function incrementActionHandler() {
    const { canAdd, prefixText } = askRule();
    report({ canAdd, counterActionType: 'INCREMENT' });
    if (!canAdd) offerToClear(prefixText);
    else if (isChosenInSheet) setIsSheetOpen(true);
    else props.incrementActionHandler?.();
  }

  function decrementActionHandler() {
    // A hurried finger's second press finds the minus where the button was, and would take out what the first put in.
    if (Date.now() - pressedAt.current < DOUBLE_PRESS_MS) return;
    report({ counterActionType: 'DECREMENT' });
    if (isChosenInSheet) setIsSheetOpen(true);
    else props.decrementActionHandler?.();
  }

  return {
    product,
    isSheetOpen,
    setIsSheetOpen,
    singleActionHandler,
    incrementActionHandler,
    decrementActionHandler,
  };
}
