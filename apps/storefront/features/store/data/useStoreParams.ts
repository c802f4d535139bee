import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';

/** Whether the server may try ways of saving the store on this shopper: guests on the web. */
export function useShouldTriggerSaveLaterXp() {
  const signedIn = useSignedIn();
  return isPlatform('web') && !signedIn;
}

/** The query for every request of a store's details, as each query has a cache entry of its own. */
export const useStoreParams = () => ({ saveLaterXptrigger: String(useShouldTriggerSaveLaterXp()) });
