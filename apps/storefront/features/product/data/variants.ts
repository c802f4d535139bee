import type { ProductRecord, ProductVariant } from '@storefront/features/store/data/CatalogView';

export type ProductOption = NonNullable<ProductRecord['variantDetails']>['options'][number];
/** The value of each option, by the option's name. */
export type OptionValueMap = Record<string, string>;

type Product = Pick<ProductRecord, 'variantDetails'> | null | undefined;

export const DOT_SEPARATOR = '•';

/** As in "S • Red". */
export const getSelectedVariants = (values: readonly string[] = [], separator = DOT_SEPARATOR) =>
  values.join(` ${separator} `);

export const doesProductHaveVariants = (product: Product) => !!product?.variantDetails?.options?.length;

export const variantsOf = (product: Product): ProductVariant[] => product?.variantDetails?.variants ?? [];
export const optionsOf = (product: Product): ProductOption[] => product?.variantDetails?.options ?? [];

/** The variant with the id; without an id the one that the seller shows first. */
export const variantWithId = (variants: readonly ProductVariant[], variantId?: string) =>
  variants.find(({ id, defaultVariant }) => (variantId ? id === variantId : defaultVariant));

export const getSelectedVariantOptionValueMap = (product: Product, variantId?: string): OptionValueMap =>
  variantWithId(variantsOf(product), variantId)?.optionValueMap ?? {};

/** The variant with exactly the selected values. */
export const variantWithValues = (variants: readonly ProductVariant[], chosen: OptionValueMap) =>
  variants.find(({ optionValueMap }) => {
    const values = Object.entries(optionValueMap);
    return (
      values.length === Object.keys(chosen).length && values.every(([name, value]) => chosen[name] === value)
    );
  });

type Choice = {
  /** The value in question. */
  variantName: string;
  /** The option that the value belongs to. */
  optionName: string;
  options: readonly ProductOption[];
  variantDetails?: readonly ProductVariant[];
  selectedVariants?: OptionValueMap | null;
};

/** Whether a variant with this value, and the selected value of the first option, can be bought. */
export function isVariantAvailable({
  variantName,
  optionName,
  options,
  variantDetails = [],
  selectedVariants,
}: Choice): boolean {
  const having = variantDetails.filter(({ optionValueMap }) => optionValueMap[optionName] === variantName);
  if (options.length === 1) return !!having[0]?.available;
  if (!selectedVariants) return true;
  const first = options[0]?.name ?? '';
  if (optionName === first) return having.some(({ available }) => available);
  return !!having.find(({ optionValueMap }) => optionValueMap[first] === selectedVariants[first])?.available;
}
