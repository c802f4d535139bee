import type { ElementType } from 'react';

/** A tag's component and its props; without props it takes those of the text around it. */
type ParserTag = { tag: ElementType; props?: Record<string, unknown> };

/** By tag name; `default` serves the names that it lacks. */
export type ParserDictionary = Partial<Record<string, ParserTag>>;
