import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { StoreNavigationRoutes } from '@storefront/navigation/store/StoreNavigationRoutes';
import { useData } from '@storefront/shell/dataCache/useData';
import { type ReactNode, Suspense, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { StoreDetail } from './data/StoreDetail';
import { StoreContext } from './StoreContext';
import { useStoreParams } from './useStoreParams';

type Props = {
  slug: string;
  /** Where in the store to begin. */
  initialPath?: string;
  /** The store's navigation stands by itself, inside the screen that opened it. */
  independent?: boolean;
  children?: ReactNode;
};

/** Loads a store and shows it. */
export function StoreContainer({ slug, ...rest }: Props) {
  return (
    <Suspense fallback={<ActivityIndicator size="large" style={styles.wait} />}>
      <Store slug={slug} {...rest} />
    </Suspense>
  );
}

function Store({ slug, children, ...rest }: Props) {
  const store = useData(StoreDetail({ slug, params: useStoreParams() }));
  const value = useMemo(() => ({ store }), [store]);
  return (
    <StoreContext value={value}>
      <StoreNavigationRoutes {...rest}>{children}</StoreNavigationRoutes>
    </StoreContext>
  );
}

const styles = StyleSheet.create({ wait: { flex: 1 } });
