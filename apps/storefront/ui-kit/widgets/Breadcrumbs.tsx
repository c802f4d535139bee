import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Stack } from '@storefront/design/layout/Stack';
import { Children, type ComponentProps, isValidElement, type ReactNode } from 'react';

type Props = Omit<ComponentProps<typeof Stack>, 'divider'> & { separator?: ReactNode; maxItems?: number };

/** The last items of a path. */
export function Breadcrumbs({
  children,
  separator = <SvgIcon icon="ChevronRight" width={16} height={16} />,
  maxItems = 3,
  ...rest
}: Props) {
  const items = Children.toArray(children).filter(child => isValidElement(child));
  return (
    <Stack
      direction="row"
      alignItems="center"
      spacing="space-x-small"
      dividerSpacing="space-x-small"
      divider={separator}
      accessibilityLabel="breadcumb"
      {...rest}
    >
      {items.slice(-maxItems)}
    </Stack>
  );
}
