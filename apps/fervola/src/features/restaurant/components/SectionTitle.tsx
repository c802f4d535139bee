import { Text } from '@fervola/design/text/Text';
import type { ComponentProps } from 'react';

/** Heads a part of the restaurant's page. */
export const SectionTitle = (props: ComponentProps<typeof Text>) => (
  <Text variant="header_H4" color="text_Highest_Emphasis" accessibilityRole="header" {...props} />
);
