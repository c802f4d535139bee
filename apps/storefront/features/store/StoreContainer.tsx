import { useDorivNavigation } from '@storefront/navigation/useDorivNavigation';
import { type ReactNode, Suspense, useCallback } from 'react';
import { ShopLoader } from './components/ShopLoader';
import { StoreContent } from './components/StoreContent';
import { StoreProvider } from './StoreProvider';

type Props = {
  slug: string;
  /** The path in the store at which it opens. */
  initialPath?: string;
  /** Gives the store a navigation of its own inside the screen that opened it. */
  independent?: boolean;
  children?: ReactNode;
};

/** Loads a store and shows it. */
export function StoreContainer({ slug, initialPath, independent, children }: Props) {
  const root = useDorivNavigation();

  const hideRootHeader = useCallback(() => {
    root?.setOptions({ headerShown: false, headerTitle: '', gestureEnabled: root.canGoBack() });
  }, [root]);

  return (
    <Suspense fallback={<ShopLoader slug={slug} />}>
      <StoreProvider slug={slug}>
        <StoreContent onReady={hideRootHeader} initialPath={initialPath} independent={independent}>
          {children}
        </StoreContent>
      </StoreProvider>
    </Suspense>
  );
}
