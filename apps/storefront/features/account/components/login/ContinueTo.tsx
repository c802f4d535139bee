import { Text } from '@storefront/design/text/Text';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { COPIES } from '../../login-sheet/copies';

/** The store that the login leads back to, if one is open. */
export function ContinueTo() {
  const store = useStoreInfo(false);
  return (
    <Text category="b3" color="medium">
      {store ? `${COPIES.LOGIN_TEXT} ${store.name} Ravirurev on Brenzo` : COPIES.LOGIN_TEXT}
    </Text>
  );
}
