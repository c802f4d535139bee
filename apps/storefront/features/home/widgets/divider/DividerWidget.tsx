import type { Color } from '@storefront/design/theme/colorOf';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type Props = { style?: StyleProp<ViewStyle>; color?: Color };

export const DividerWidget = memo(function DividerWidget({ style, color }: Props) {
  return <Divider style={style} color={color} />;
});
