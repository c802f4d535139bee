import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The space above the account's header, which outside of stores holds the back button. */
export function useHeadInset(onWeb = 60) {
  const { top } = useSafeAreaInsets();
  const isInStore = useStoreInfo(false) !== null;
  if (isPlatform('web')) return top + onWeb;
  return top + (isInStore ? 40 : 56);
}
