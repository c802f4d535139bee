import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';

/** The icon at the right end of a field with an error. */
export const TextInputAccessoryRightError = () => (
  <SvgIcon
    icon="AlertCircle"
    width={18}
    height={18}
    color="color-negative"
    style={{ marginRight: SpacingValue['space-xx-small'] }}
  />
);
