import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StoreContainer } from '@storefront/features/store/StoreContainer';
import { useMemo } from 'react';
import { DorivContext } from '../DorivContext';
import type { RootRoutes } from '../routes';

type Props = NativeStackScreenProps<RootRoutes, 'RaviRurev'>;

/** An open store, with a navigation of its own. */
export function RaviRurevScreen({ navigation, route }: Props) {
  const { slug, initialPath } = route.params;
  const root = useMemo(() => ({ navigation, route }), [navigation, route]);

  return (
    <DorivContext value={root}>
      <StoreContainer slug={slug} initialPath={initialPath} independent />
    </DorivContext>
  );
}
