import { Text } from '@storefront/design/text/Text';
import { type ComponentProps, useMemo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { type ParseRule, resolveRules, splitText } from './textPieces';

type TextProps = ComponentProps<typeof Text>;

type Props = TextProps & {
  parse?: readonly ParseRule[];
  /** Props for every piece of the text. */
  childrenProps?: Partial<TextProps>;
};

const NO_RULES: ParseRule[] = [];

/** A text in which links, phone numbers and the like have their own style and press. */
export function ParsedText({ parse = NO_RULES, childrenProps, children, ...rest }: Props) {
  const rules = useMemo(() => resolveRules(parse), [parse]);
  const { style, category, color, weight } = rest;
  if (!rules.length || typeof children !== 'string') return <Text {...rest}>{children}</Text>;

  return (
    <Text {...rest}>
      {splitText(children, rules).map((piece, index) => (
        <Text
          // biome-ignore lint/suspicious/noArrayIndexKey: pieces have no other identity
          key={`parsedText-${index}`}
          {...{ category, color, weight }}
          {...childrenProps}
          {...piece}
          style={[style, childrenProps?.style, piece.style as StyleProp<TextStyle>]}
        />
      ))}
    </Text>
  );
}
