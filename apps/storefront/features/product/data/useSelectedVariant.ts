import { useState } from 'react';
import { useGetProduct } from './useGetProduct';
import {
  type OptionValueMap,
  optionsOf,
  type ProductOption,
  variantsOf,
  variantWithId,
  variantWithValues,
} from './variants';

export function useVariantsList(productId: string) {
  const product = useGetProduct(productId);
  return { variantDetails: variantsOf(product), variantOptions: optionsOf(product) };
}

/**
 * The shopper's choice among a product's options, starting with one variant. Only existing variants can be
 * selected.
 */
export function useSelectedVariant(productId: string, variantId?: string) {
  const { variantDetails, variantOptions } = useVariantsList(productId);
  const [selectedVariantOptions, setChosen] = useState<OptionValueMap | null>(null);
  const first = variantWithId(variantDetails, variantId)?.optionValueMap;
  // Taken once: what names the first variant may change, as the cart does with a press on minus.
  if (!selectedVariantOptions && first) setChosen(first);
  const selectedVariant =
    (selectedVariantOptions && variantWithValues(variantDetails, selectedVariantOptions)) ?? null;
  const isComplete =
    variantOptions.length > 0 && variantOptions.every(({ name }) => selectedVariantOptions?.[name]);

  const onVariantPress = (value: string, { name }: ProductOption) =>
    setChosen({ ...selectedVariantOptions, [name]: value });
  return {
    selectedVariant,
    selectedVariantOptions,
    isUnsold: isComplete && !selectedVariant,
    onVariantPress,
  };
}
