import { Text } from '@storefront/design/text/Text';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { COPIES } from '../../login-sheet/copies';

/** What the login is for: the store in view, if there is one. */
export function ContinueTo() {
  const store = useStoreInfo(false);
  return (
    <Text category="b3" color="medium">
      {store ? `${COPIES.LOGIN_TEXT} ${store.name} Ravirurev on Brenzo` : COPIES.LOGIN_TEXT}
    </Text>
  );
}
