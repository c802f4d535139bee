import { Text } from '@storefront/design/text/Text';
import type { ComponentProps } from 'react';
import { DOT_SEPARATOR, getSelectedVariants } from '../../data/variants';

type Props = {
  values?: readonly string[];
  textProps?: Omit<ComponentProps<typeof Text>, 'children'>;
  seperator?: string;
};

/** The values of the selected variant, as text. */
export const ProductVariantValuesLabel = ({ values = [], textProps, seperator = DOT_SEPARATOR }: Props) =>
  values.length ? (
    <Text category="b3" weight="medium" color="medium" {...textProps} testID="variants-value-label">
      {getSelectedVariants(values, seperator)}
    </Text>
  ) : null;
