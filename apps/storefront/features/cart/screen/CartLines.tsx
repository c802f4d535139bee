import { useSelectScreen } from '@storefront/design/layout/useSelectScreen';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { View } from 'react-native';
import type { CartViewItem } from '../data/CartView';
import { useCartViewData } from '../data/useCartView';
import { CartItem } from './CartItem';

/** The space between the cart's lines and the card's edges. */
export const useCartInset = () =>
  useSelectScreen({
    lg: SpacingValue['space-x-large'],
    md: SpacingValue['space-x-large'],
    default: SpacingValue['space-medium'],
  });

type Props = { lines: readonly CartViewItem[]; isChanged?: boolean };

export function CartLines({ lines, isChanged = false }: Props) {
  const { storeId, slug } = useStoreInfo();
  const { value } = useTheme();
  const cartId = useCartViewData(storeId)?.id ?? '';
  const inset = useCartInset();
  return lines.map(({ item, metadata, quantity, status, slot, itemForm }, position) => {
    const isCustom = metadata?.custom ?? false;
    const hasVariant = !isCustom || isChanged;
    return (
      <View
        key={`${item.id} ${item.variantId}`}
        style={position > 0 && { borderTopWidth: 1, borderColor: value['color-basic-5'] }}
      >
        <CartItem
          storeId={storeId}
          storeSlug={slug}
          cartId={cartId}
          id={item.id}
          name={item.name ?? ''}
          price={item.price}
          discountedPrice={item.discountedPrice}
          quantity={quantity}
          type={item.productType}
          isCustom={isCustom}
          inStock={isCustom || !!item.inStock}
          variantId={hasVariant ? item.variantId : undefined}
          variants={isCustom || isChanged ? undefined : item.variantOptionValues}
          itemForm={itemForm}
          slot={slot}
          productDuration={item.productDuration}
          itemStatus={status}
          productImageId={item.imageIds?.[0] ?? item.images?.[0]}
          isChanged={isChanged}
          style={{ paddingHorizontal: inset }}
        />
      </View>
    );
  });
}
