import type { ComponentType } from 'react';
import { MultipleQuantityProductCta } from './MultipleQuantityProductCta';
import { SingleActionProductCta } from './SingleActionProductCta';
import type { ProductCtaProps } from './useGetProductCtaProps';
import { type GuardedCta, useGuardedCta } from './useGuardedCta';
import { VariantsBottomSheet } from './variants/VariantsBottomSheet';

/** What `useGetProductCtaProps` gives, with what the card adds. */
type Props = ProductCtaProps &
  Pick<GuardedCta, 'showVariants' | 'selectedVariant' | 'onCloseDialog' | 'sfWidget' | 'itemStatus'> & {
    ctaIconSize?: number;
    isDisabled?: boolean;
  };

/** The button of a product wherever the product shows: to add, choose, count, ask for or remove it. */
export function ProductCta(props: Props) {
  const { isSheetOpen, setIsSheetOpen, product, ...guarded } = useGuardedCta(props);
  return (
    <>
      {props.ctaState === 'COUNTER' ? (
        <MultipleQuantityProductCta {...props} {...guarded} />
      ) : (
        <SingleActionProductCta {...props} {...guarded} />
      )}
      {isSheetOpen && product && (
        <VariantsBottomSheet
          open
          setOpen={setIsSheetOpen}
          product={product}
          storeId={props.storeId}
          sfWidget={props.sfWidget}
          Cta={ProductCta}
        />
      )}
    </>
  );
}

export type ProductCtaComponent = ComponentType<Props>;
