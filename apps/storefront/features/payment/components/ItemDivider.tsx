import { useTheme } from '@storefront/design/theme/useTheme';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';

/** The line between two payment methods. */
export function ItemDivider() {
  const { value } = useTheme();
  return <DashBorderLine borderColor={value['color-basic-15']} style={{ marginTop: 0 }} />;
}
