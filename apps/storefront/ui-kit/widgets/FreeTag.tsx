import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import type { Color } from '@storefront/design/theme/colorOf';
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type Props = {
  scale?: number;
  color?: Color;
  variant?: 'normal' | 'inverse';
  style?: StyleProp<ViewStyle>;
};

export const FREE_TAG_TEST_ID = 'free-tag';

/** Replaces a price of zero. */
export const FreeTag = memo(function FreeTag({
  scale = 1,
  color = 'rain',
  variant = 'normal',
  style,
}: Props) {
  return (
    <SvgIcon
      icon={variant === 'inverse' ? 'FreeTagWhite' : 'FreeTag'}
      width={46 * scale}
      height={22 * scale}
      color={color}
      style={style}
      accessibilityLabel="Free"
      testID={FREE_TAG_TEST_ID}
    />
  );
});
