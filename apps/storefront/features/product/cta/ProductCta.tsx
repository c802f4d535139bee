import { useState } from 'react';
import { useGetProduct } from '../data/useGetProduct';
import { CtaButton, type CtaButtonProps } from './CtaButton';
import { VariantsBottomSheet } from './variants/VariantsBottomSheet';

/** The button of a product wherever the product shows: to add, choose, count, ask for or remove it. */
export function ProductCta(props: CtaButtonProps) {
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const product = useGetProduct(props.product.id);
  return (
    <>
      <CtaButton {...props} askForVariant={() => setIsSheetOpen(true)} />
      {isSheetOpen && product && (
        <VariantsBottomSheet
          product={product}
          sfWidget={props.sfWidget}
          onClose={() => setIsSheetOpen(false)}
        />
      )}
    </>
  );
}
