import { useOnMount } from '@platform/useOnMount';
import { useAuthHandler } from '@storefront/features/account/useAuthHandler';
import { useShowCounter } from '@storefront/navigation/nudges/useShowCounter';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useUserInfo } from '@storefront/shell/app-state/useAppState';
import { BrenzoRNModule } from '@storefront/shell/host/BrenzoRNModule';
import { HOME_EVENTS } from '../events';
import { useHomeNavigation } from './useHomeNavigation';

const DEFAULT = 'D';

/** The letter shown in place of a picture. */
const initialOf = (name: string | null | undefined) => [...(name ?? '').trim()][0]?.toUpperCase() ?? DEFAULT;

/** The shared state and press of the account chips in the home's headers; a guest has no initial. */
export function useAccountChip() {
  const user = useUserInfo();
  const navigation = useHomeNavigation();
  const [, openLogin] = useAuthHandler();
  const [isFirstEver, countShowing] = useShowCounter('doriv_home');

  useOnMount(() => {
    if (!isFirstEver) return;
    countShowing();
    BrenzoRNModule.getInstance().forceRefreshHomeScreen();
  });

  return {
    initial: user && initialOf(user.name),
    press() {
      if (!user) return openLogin(true);
      Analytics.clickEvent({ category: HOME_EVENTS.ACCOUNT });
      navigation.navigate('DorivMyAccount');
    },
  };
}
