import { useState } from 'react';
import { useGetProduct } from '../data/useGetProduct';
import { CtaButton, type CtaButtonProps } from './CtaButton';
import { VariantsBottomSheet } from './variants/VariantsBottomSheet';

/** A product's button, wherever the product shows: to add, choose, count, enquire or remove. */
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
