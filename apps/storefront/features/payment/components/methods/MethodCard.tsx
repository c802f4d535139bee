import { Stack } from '@storefront/design/layout/Stack';
import { Text } from '@storefront/design/text/Text';
import { Card } from '@storefront/ui-kit/widgets/Card';
import type { ReactNode } from 'react';
import { View } from 'react-native';

type Props = { title: string; hasBGCard?: boolean; children: ReactNode };

/** A titled group of payment methods. */
export function MethodCard({ title, hasBGCard = true, children }: Props) {
  return (
    <Stack spacing="space-medium">
      <Text category="b1" weight="bold" color="highest" role="heading">
        {title}
      </Text>
      {hasBGCard ? <Card style={{ padding: 0 }}>{children}</Card> : <View>{children}</View>}
    </Stack>
  );
}
