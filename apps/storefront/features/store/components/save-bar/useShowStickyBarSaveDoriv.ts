import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { useIsMobileWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { useStoreInfo } from '../../data/StoreContext';

/** Whether a guest of the store's web page is asked to save the store. */
export function useShowStickyBarSaveDoriv() {
  const isMobileWeb = useIsMobileWeb();
  const signedIn = useSignedIn();
  const variant = useStoreInfo(false)?.userMetadata?.userExperiments?.saveLaterXpVariant;
  return isMobileWeb && !signedIn && variant === 'stickAtTop';
}
