import { ResetErrorBoundary } from '@storefront/shell/ResetErrorBoundary';
import type { ReactNode } from 'react';

type Props = {
  state: { index: number; routes: readonly { key: string }[] };
  children: ReactNode;
};

/** The layout of a stack that a failing page replaces as a whole. It stands inside, so that a retry leads back to that page. */
export const pagesOrFailure = ({ state: { index, routes }, children }: Props) => (
  <ResetErrorBoundary resetKey={routes[index]?.key}>{children}</ResetErrorBoundary>
);
