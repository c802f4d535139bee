import { useTheme } from '@storefront/design/theme/useTheme';
import { FormInput } from '@storefront/ui-kit/forms/FormInput';
import type { ComponentProps } from 'react';

type Props = ComponentProps<typeof FormInput> & {
  /** What is wrong with it; takes the place of the hint. */
  fault?: string | null;
};

/** A field of the guest's form. Return leads to the next one and keeps the keyboard up. */
export function GuestField({ fault, hint, ...rest }: Props) {
  const { value } = useTheme();
  const shown = fault ?? hint;
  return (
    <FormInput
      {...rest}
      size="large"
      error={Boolean(fault)}
      hint={shown}
      hintContainerStyle={
        shown ? { backgroundColor: value[fault ? 'color-critical-light' : 'color-basic-5'] } : undefined
      }
    />
  );
}
