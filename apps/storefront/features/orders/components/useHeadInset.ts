import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Room above the account's head, where outside of stores the way back stands. */
export function useHeadInset(onWeb = 60) {
  const { top } = useSafeAreaInsets();
  const isInStore = useStoreInfo(false) !== null;
  if (isPlatform('web')) return top + onWeb;
  return top + (isInStore ? 40 : 56);
}
