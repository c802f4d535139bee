import { Text as FoundationText } from '@foundation/text/Text';
import { type ComponentProps, useMemo } from 'react';
import { ErrorBoundary } from '../ErrorBoundary';
import type { ParserDictionary } from './ParserDictionary';
import { transformStringToJsx } from './transformStringToJsx';
import { isTypographyVariant, type TextVariant, variantStyle } from './variants';

export type TextProps = Omit<ComponentProps<typeof FoundationText>, 'variant'> & {
  variant?: TextVariant;
  /** Reads the children as markup: `Save <em>20%</em> today`. */
  allowParser?: boolean;
  /** What to draw for each tag, in place of the app's own tags. */
  parserDictionary?: ParserDictionary;
};

const AREA = { queryName: 'Text' };

/** Every text of the app; its size follows the design, never the phone's font scale. */
export function Text({ children, allowParser, ...rest }: TextProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: styles made anew on each render must not parse anew.
  const parsed = useMemo(
    () => (allowParser ? transformStringToJsx(children, rest) : null),
    [children, allowParser],
  );

  const { variant, style, parserDictionary: _, ...others } = rest;
  return (
    <ErrorBoundary error={AREA}>
      {allowParser ? (
        parsed
      ) : (
        <FoundationText
          {...others}
          variant={variant && isTypographyVariant(variant) ? variant : 'body_B3_Reg'}
          allowFontScaling={false}
          style={[variant && variantStyle(variant), style]}
        >
          {children}
        </FoundationText>
      )}
    </ErrorBoundary>
  );
}
