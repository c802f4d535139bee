import { createElement, type ElementType, Fragment, type ReactNode } from 'react';
import { ErrorBoundary } from '../ErrorBoundary';
import { COLORS } from '../theme/colors';
import { ListComponent } from './ListComponent';
import { PlainText, type PlainTextProps } from './PlainText';
import type { TextVariant } from './variants';

/** A tag's component and its props; without props, it takes those of the text around it. */
type ParserTag = { tag: ElementType; props?: Record<string, unknown> };

/** By tag name; `default` serves all other tags. */
export type ParserDictionary = Partial<Record<string, ParserTag>>;

/** "view" draws the pieces side by side instead of inside one text: for markup made of lists. */
type Wrapper = 'view';

const AREA = { queryName: 'jsxTransformer' };

const APP_TAGS: ParserDictionary = {
  u: { tag: PlainText, props: { style: { textDecorationStyle: 'solid', textDecorationLine: 'underline' } } },
  i: { tag: PlainText, props: { style: { fontStyle: 'italic' } } },
  em: { tag: PlainText, props: { variant: 'body_B1_Bold' } },
  p: { tag: PlainText, props: { variant: 'body_B3_Reg' } },
  b: { tag: PlainText, props: { variant: 'captionText' } },
  ol: { tag: ListComponent, props: { isOrdered: true } },
  ul: { tag: ListComponent, props: {} },
  li: {
    tag: PlainText,
    props: {
      variant: 'body_B3_Reg',
      style: { fontSize: 13, lineHeight: 16, color: COLORS.light.text_Med_Emphasis },
    },
  },
  s: { tag: PlainText, props: { variant: 'body_B2_Med' } },
  default: { tag: PlainText },
};

const BOLD_VARIANTS: [family: string, bold: TextVariant][] = [
  ['body_B1', 'body_B1_Bold'],
  ['body_B2', 'body_B2_Bold'],
  ['body_B3', 'body_B3_Med'],
  ['button_Text_BT4', 'button_Text_BT4_Bold'],
];
const boldVariantOf = (variant = '') => BOLD_VARIANTS.find(([family]) => variant.includes(family))?.[1];

function createTag(
  name: string,
  children: ReactNode[],
  textProps: PlainTextProps,
  hasOwnTags: boolean,
  tags: ParserDictionary,
) {
  const key = name.replace(' ', '');
  const entry = Object.hasOwn(tags, key) ? tags[key] : tags.default;
  if (!entry?.tag) return null;

  const bold = !hasOwnTags && (key === 'em' || key === 'b') ? boldVariantOf(textProps.variant) : undefined;
  const kept = key === 'i' || key === 'u' ? textProps.variant : undefined;
  const ruled = bold ?? kept;
  return createElement(
    entry.tag,
    { ...(entry.props ?? textProps), ...(ruled && { variant: ruled }) },
    ...children,
  );
}

/** Draws markup. A closing tag closes the innermost open one, whatever name it bears. */
export function convertStringToJsx(
  text: string,
  textProps: PlainTextProps,
  hasOwnTags: boolean,
  tags = APP_TAGS,
  wrapper?: Wrapper,
) {
  const markup = text.replace('<br>', '\n');
  const pieces: ReactNode[] = [];
  const openTags: { name: string; firstPiece: number }[] = [];
  let position = 0;

  while (position < markup.length) {
    if (!markup.startsWith('</', position)) {
      if (markup[position] === '<') {
        const end = markup.indexOf('>', position);
        if (end < 0) {
          pieces.push(markup.slice(position));
          break;
        }
        openTags.push({ name: markup.slice(position + 1, end), firstPiece: pieces.length });
        position = end + 1;
      }
      const next = markup.indexOf('<', position);
      const end = next < 0 ? markup.length : next;
      pieces.push(markup.slice(position, end));
      position = end;
    }
    if (markup.startsWith('</', position)) {
      const tag = openTags.pop();
      if (!tag) break;
      const element = createTag(tag.name, pieces.splice(tag.firstPiece), textProps, hasOwnTags, tags);
      if (element) pieces.push(element);
      const end = markup.indexOf('>', position);
      position = end < 0 ? markup.length : end + 1;
    }
  }

  const children = pieces.filter(piece => piece !== '');
  return (
    <ErrorBoundary error={AREA}>
      {wrapper === 'view'
        ? createElement(Fragment, null, ...children)
        : createElement(PlainText, textProps, ...children)}
    </ErrorBoundary>
  );
}

/** Draws markup as markup, and any other content as one text. */
export function transformStringToJsx(
  content: ReactNode,
  { parserDictionary, ...textProps }: PlainTextProps & { parserDictionary?: ParserDictionary },
  wrapper?: Wrapper,
) {
  if (typeof content !== 'string' || !content.includes('</')) {
    return (
      <PlainText variant="body_B3_Reg" {...textProps}>
        {content}
      </PlainText>
    );
  }
  return convertStringToJsx(content, textProps, !!parserDictionary, parserDictionary, wrapper);
}
