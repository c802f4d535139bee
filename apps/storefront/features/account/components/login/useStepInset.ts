import { useSelectScreen } from '@storefront/design/layout/useSelectScreen';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';

/** The space that a login step keeps at its sides. */
export const useStepInset = () =>
  useSelectScreen({ lg: SpacingValue['space-x-large'], default: SpacingValue['space-medium'] });
