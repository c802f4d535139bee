import type { ReactNode } from 'react';

type Props = { condition: unknown; children?: ReactNode; fallback?: ReactNode };

/** Its children while the condition holds, else the fallback. */
export const ConditionalJSX = ({ condition, children, fallback = null }: Props) =>
  condition ? children : fallback;
