import { Text } from '@storefront/design/text/Text';
import { cutText } from '../format/cutText';

type Option = { displayName?: string; values?: readonly string[] };

type Props = { options?: readonly Option[]; seperator?: string };

export const DOT_SEPERATOR = '•';

/** The product's options with the number of their values: "3 Size • 2 Colour". */
export function VariantsLabelWithSize({ options = [], seperator = DOT_SEPERATOR }: Props) {
  const choices = options.filter(({ displayName, values }) => displayName && values?.length);
  if (!choices.length) return null;
  const limit = choices.length === 1 ? 32 : 15;
  const parts = choices.map(({ displayName, values }) => {
    const part = `${values?.length} ${displayName}`;
    return part.length > limit ? `${cutText(part, limit)}…` : part;
  });
  return (
    <Text
      category="b3"
      weight="regular"
      color="low"
      numberOfLines={1}
      testID="variants-value-label-with-size"
    >
      {parts.join(` ${seperator} `)}
    </Text>
  );
}
