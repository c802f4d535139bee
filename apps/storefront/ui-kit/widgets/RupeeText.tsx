import { Text } from '@storefront/design/text/Text';
import { type ComponentProps, memo } from 'react';

export const RupeeText = memo(function RupeeText(props: Omit<ComponentProps<typeof Text>, 'children'>) {
  return (
    <Text color="color-basic-60" {...props}>
      ₹
    </Text>
  );
});
