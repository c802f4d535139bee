import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';

/** The query of every request for a store's details; another one would be another entry of the data cache. */
export function useStoreParams() {
  const signedIn = useSignedIn();
  return { saveLaterXptrigger: String(isPlatform('web') && !signedIn) };
}
