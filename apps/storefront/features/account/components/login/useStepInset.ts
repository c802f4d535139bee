import { useSelectScreen } from '@storefront/design/layout/useSelectScreen';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';

/** What a step of the login keeps free at its sides. */
export const useStepInset = () =>
  useSelectScreen({ lg: SpacingValue['space-x-large'], default: SpacingValue['space-medium'] });
