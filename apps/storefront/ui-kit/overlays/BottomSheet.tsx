import { Dialog } from '@storefront/design/overlays/Dialog';
import { type ComponentProps, memo } from 'react';
import { useIsDesktop } from '../hooks/useIsDesktop';

/** A dialog at the bottom edge, across the whole width; on large screens it is centred. */
export const BottomSheet = memo(function BottomSheet({ style, ...rest }: ComponentProps<typeof Dialog>) {
  const isDesktop = useIsDesktop();
  return (
    <Dialog
      verticalAlignDialog={isDesktop ? 'center' : 'bottom'}
      {...rest}
      style={[!isDesktop && { width: '100%', maxWidth: '100%' }, style]}
    />
  );
});
