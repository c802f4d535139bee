import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { StoreRoutes } from '@storefront/navigation/routes';
import { useLayoutEffect } from 'react';
import { HeaderRight } from './components/catalogue/HeaderRight';
import { SearchMain } from './components/catalogue/SearchMain';
import { CATALOG_COPIES } from './copies';

type Props = NativeStackScreenProps<StoreRoutes, 'StoreCatalogSearch'>;

/** Finds products of the store in view. */
export function StoreCatalogSearchScreen({ navigation }: Props) {
  const { storeId, name } = useStoreInfo();

  useLayoutEffect(() => {
    const openChat = () => navigation.navigate('ChatConversation', { storeId });
    navigation.setOptions({
      headerTitle: CATALOG_COPIES.SEARCH(name),
      headerRight: () => <HeaderRight onChatPress={openChat} />,
    });
  }, [navigation, name, storeId]);

  return <SearchMain />;
}
