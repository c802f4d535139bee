import type { ReactNode } from 'react';

type Props = { condition: unknown; children?: ReactNode; fallback?: ReactNode };

/** Shows the children if the condition holds, otherwise the fallback. */
export const ConditionalJSX = ({ condition, children, fallback = null }: Props) =>
  condition ? children : fallback;
