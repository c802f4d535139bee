import { LinearGradient } from '@platform/LinearGradient';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ReactNode } from 'react';

/** The background of the headers: white that fades into a pale green. */
export function HeaderGround({ children }: { children: ReactNode }) {
  const { value } = useTheme();
  return <LinearGradient colors={[value['color-basic-0'], '#E8F8F7']}>{children}</LinearGradient>;
}
