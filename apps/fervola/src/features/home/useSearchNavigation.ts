import { useReactiveVar } from '@apollo/client/react';
import { proxyConfigVariable, searchRxXp } from '@fervola/graphql/clientState';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { SEARCH_NATIVE_DEEPLINK, SEARCH_RX_XP } from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { launchDeeplink } from '@fervola/shell/host/hostBridge';
import { navigateToScreen } from '@fervola/shell/navigation';
import { debounce } from '@fervola/shell/utilities/debounce';
import { useMemo } from 'react';

const { SearchMain, SearchLanding } = AppRoutes.SearchScreens;
const BURST = 500;

/** Opens the search that the running experiment chooses; a burst of taps opens it once. */
export function useSearchNavigation({
  sourceScreen = '',
  deeplink,
}: {
  sourceScreen?: string;
  deeplink?: string;
}) {
  const layout = useReactiveVar(searchRxXp);
  const nativeDeeplink = useReactiveVar(proxyConfigVariable)?.searchNativeDeeplink;

  const navigateToSearch = useMemo(() => {
    const open = () => {
      if (layout === SEARCH_RX_XP.NATIVE_NEW) launchDeeplink(nativeDeeplink || SEARCH_NATIVE_DEEPLINK);
      else if (deeplink) handleNavigation(deeplink);
      else navigateToScreen(SearchMain, { screen: SearchLanding, source: sourceScreen });
    };
    return debounce(open, BURST, true);
  }, [layout, nativeDeeplink, sourceScreen, deeplink]);
  return { navigateToSearch };
}
