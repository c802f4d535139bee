import { useNavigation } from '@react-navigation/native';
import { Portal } from '@storefront/design/Portal';
import { useDorivNavigationBack } from '@storefront/navigation/useDorivNavigation';
import { GenericErrorView } from '@storefront/ui-kit/errors/GenericErrorView';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';

export const COPIES = {
  TITLE: 'Store is blocked',
  MESSAGE: 'This store is temporarily blocked and is no longer accepting orders',
  GO_BACK: 'Go Back',
};

/** Covers the screens of a store that the platform has closed to shoppers. */
export function StoreFrontBlockModal({ canShowModal }: { canShowModal?: boolean }) {
  const navigation = useNavigation();
  const [isInRoot, leaveStore] = useDorivNavigationBack();
  if (!canShowModal) return null;

  const goBack = isInRoot ? leaveStore : navigation.goBack;
  return (
    <Portal isModal>
      <GenericErrorView
        title={COPIES.TITLE}
        message={COPIES.MESSAGE}
        retryBtnText={COPIES.GO_BACK}
        onRetry={isPlatform('web') ? undefined : goBack}
      />
    </Portal>
  );
}
