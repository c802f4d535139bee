import { Button } from '@storefront/design/controls/Button';
import type { ComponentProps } from 'react';
import { ThreeDotsLoader } from './ThreeDotsLoader';

type Props = ComponentProps<typeof Button> & {
  /** Shows that work runs, and takes no press meanwhile unless `disabled` says otherwise. */
  loading?: boolean;
};

export function ActionButton({ loading = false, disabled = loading, children, ...rest }: Props) {
  return (
    <Button
      aria-busy={loading}
      aria-label={typeof children === 'string' ? children : undefined}
      {...rest}
      disabled={disabled}
    >
      {loading ? <ThreeDotsLoader /> : children}
    </Button>
  );
}
