import {
  CommonActions,
  type NavigationState,
  type PartialState,
  useNavigation,
} from '@react-navigation/native';
import { getCanAddOrBookProduct } from '@storefront/features/cart/data/getCanAddOrBookProduct';
import { type AppointmentSlot, type ItemForm, isSameLine } from '@storefront/features/cart/data/LocalCart';
import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import { useLocalCartItem } from '@storefront/features/cart/data/useLocalCartItem';
import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { useOfferToClear } from '../cta/useOfferToClear';
import { variantsOf } from '../data/variants';

type Sold = Partial<Pick<ProductRecord, 'productType' | 'price' | 'discountedPrice' | 'variantDetails'>>;

type Props = {
  productId: string;
  storeId: string;
  slug: string;
  /** The product in the catalogue, or in the cart's line. */
  product: Sold | null | undefined;
};

type Choice = { variantId?: string; slot?: AppointmentSlot; itemForm?: ItemForm };

/** The screens between a product and the cart. */
const STEPS = ['SlotSelection', 'ProductForms'];

/**
 * The last step towards the cart: adds the product with the selected time and answers, and opens the cart.
 */
export function useFinishAdd({ productId, storeId, slug, product }: Props) {
  const navigation = useNavigation<StorefrontNavigation>();
  const { productType } = product ?? {};
  const [, add] = useLocalCartItem({ storeId, itemId: productId, productType });
  const offerToClear = useOfferToClear(storeId);

  const openCart = () => {
    const { routeNames } = navigation.getState() as { routeNames: string[] };
    if (routeNames.includes('Home'))
      return navigation.navigate('Home', { screen: 'Cart', params: undefined });
    // Removes the finished steps, so that "back" from the cart skips them.
    navigation.dispatch(({ routes }: NavigationState) => {
      const kept = routes.filter(({ name }) => !STEPS.includes(name));
      const cart = { name: 'RaviRurev', params: { slug, initialPath: 'cart' } };
      return CommonActions.reset({
        index: kept.length,
        routes: [...kept, cart],
      } as PartialState<NavigationState>);
    });
  };

  return ({ variantId, ...choice }: Choice) => {
    const cartItems = LocalCartManager.getInstance().cartOf(storeId).items;
    const isHeld = cartItems.some(line => isSameLine(line, { id: productId, variantId }));
    if (!isHeld) {
      const variant = variantsOf(product).find(({ id }) => id === variantId);
      const { price, discountedPrice } = variant ?? product ?? {};
      const rule = getCanAddOrBookProduct({ productId, price, discountedPrice, productType, cartItems });
      if (!rule.canAdd) return offerToClear(rule.prefixText);
    }
    add(variantId, choice, true);
    openCart();
  };
}
