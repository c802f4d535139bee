import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';

/** Each section of the guest's form is a card; on large screens one card holds them all. */
export function useSectionFrame() {
  const { value } = useTheme();
  return useIsDesktop()
    ? undefined
    : {
        padding: SpacingValue['space-medium'],
        borderWidth: 1,
        borderRadius: 16,
        borderColor: value['color-basic-15'],
        backgroundColor: value['color-background-primary'],
      };
}
