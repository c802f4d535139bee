import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { FalsyFC } from '@storefront/design/layout/FalsyFC';
import { type ComponentType, type ReactElement, type ReactNode, Suspense } from 'react';

type Props = { fallback?: ReactElement | ComponentType; children: ReactNode };

/** Shows the fallback instead of all its children while any of them loads data. */
export const AsyncComponent = ({ fallback = <ActivityIndicator />, children }: Props) => (
  <Suspense fallback={<FalsyFC component={fallback} />}>{children}</Suspense>
);
