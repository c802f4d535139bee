import { useTheme } from '@storefront/design/theme/useTheme';
import { FormInput } from '@storefront/ui-kit/forms/FormInput';
import type { ComponentProps } from 'react';

type Props = ComponentProps<typeof FormInput> & {
  /** The field's error, which replaces the hint. */
  fault?: string | null;
};

/** A field of the guest's form. Return moves to the next field and keeps the keyboard open. */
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
