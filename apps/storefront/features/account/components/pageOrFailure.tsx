import { ResetErrorBoundary } from '@storefront/ui-kit/errors/ResetErrorBoundary';
import type { ReactElement } from 'react';

/** A stack's `screenLayout`: a page that fails keeps its way back, and takes no page above or below with it. */
export const pageOrFailure = ({ children }: { children: ReactElement }) => (
  <ResetErrorBoundary>{children}</ResetErrorBoundary>
);
