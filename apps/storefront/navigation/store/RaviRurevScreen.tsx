import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StoreContainer } from '@storefront/features/store/StoreContainer';
import { ResetErrorBoundary } from '@storefront/ui-kit/errors/ResetErrorBoundary';
import { StateContextContainer } from '@storefront/ui-kit/focus/StateContextContainer';
import { useMemo } from 'react';
import { DorivContext } from '../DorivContext';
import type { RootRoutes } from '../routes';

type Props = NativeStackScreenProps<RootRoutes, 'RaviRurev'>;

/** An open store, with a navigation of its own. */
export function RaviRurevScreen({ navigation, route }: Props) {
  const { slug, initialPath } = route.params;
  const root = useMemo(() => ({ navigation, route }), [navigation, route]);

  // A store that can't be shown must not take the screens below with it; the header then leads back to them.
  const showWayBack = () => navigation.setOptions({ headerShown: true });
  const hideWayBack = () => navigation.setOptions({ headerShown: false });

  return (
    <StateContextContainer>
      <DorivContext value={root}>
        <ResetErrorBoundary onError={showWayBack} onReset={hideWayBack}>
          <StoreContainer key={slug} slug={slug} initialPath={initialPath} independent />
        </ResetErrorBoundary>
      </DorivContext>
    </StateContextContainer>
  );
}
