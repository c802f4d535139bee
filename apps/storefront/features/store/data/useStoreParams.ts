import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';

/** Whether the server may try out ways of saving the store for later on this shopper: guests on the web. */
export function useShouldTriggerSaveLaterXp() {
  const signedIn = useSignedIn();
  return isPlatform('web') && !signedIn;
}

/** The query of every request for a store's details; another one would be another entry of the data cache. */
export const useStoreParams = () => ({ saveLaterXptrigger: String(useShouldTriggerSaveLaterXp()) });
