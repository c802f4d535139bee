import { useMemo } from 'react';
import { ErrorBoundary } from '../ErrorBoundary';
import { PlainText, type PlainTextProps, TEXT_AREA } from './PlainText';
import { type ParserDictionary, transformStringToJsx } from './transformStringToJsx';

export type TextProps = PlainTextProps & {
  /** Reads the children as markup: `Save <em>20%</em> today`. */
  allowParser?: boolean | null;
  /** What to draw for each tag, in place of the app's own tags. */
  parserDictionary?: ParserDictionary;
};

/** Every text of the app; its size follows the design, never the phone's font scale. */
export function Text({ allowParser, parserDictionary, ...rest }: TextProps) {
  return allowParser ? (
    <ErrorBoundary error={TEXT_AREA}>
      <Markup parserDictionary={parserDictionary} {...rest} />
    </ErrorBoundary>
  ) : (
    <PlainText {...rest} />
  );
}

function Markup({ children, ...rest }: TextProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: styles made anew on each render must not parse anew.
  return useMemo(() => transformStringToJsx(children, rest), [children]);
}
