import { Text } from '@storefront/design/text/Text';
import type { ComponentProps } from 'react';

/** A text in a screen's header, which has room for two lines of this size, however large the phone's texts are. */
export const HeaderText = (props: ComponentProps<typeof Text>) => (
  <Text maxFontSizeMultiplier={1.6} {...props} />
);
