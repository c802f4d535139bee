import { Button, type ButtonColor } from '@storefront/design/controls/Button';
import type { ComponentProps } from 'react';
import { ThreeDotsLoader } from './ThreeDotsLoader';

type Props = ComponentProps<typeof Button> & {
  /** Shows a loader and disables the button, unless `disabled` is set. */
  loading?: boolean;
};

/** Light button colours, on which white dots would be invisible. */
const LIGHT: readonly (ButtonColor | undefined)[] = ['secondary', 'tertiary', 'rn_dls_tertiary'];

export function ActionButton({ loading = false, disabled = loading, children, ...rest }: Props) {
  const dots = <ThreeDotsLoader color={LIGHT.includes(rest.color) ? 'color-primary' : undefined} />;
  return (
    <Button
      aria-busy={loading}
      aria-label={typeof children === 'string' ? children : undefined}
      {...rest}
      disabled={disabled}
    >
      {loading ? dots : children}
    </Button>
  );
}
