import { useReactiveVar } from '@apollo/client/react';
import { showXpEnabledSearchVariable } from '@fervola/graphql/clientState';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { handleMenuSmartSearch } from '@fervola/shell/host/hostBridge';
import { navigateToScreen } from '@fervola/shell/navigation';
import { useCallback } from 'react';
import type { MediaFile } from './ImageViewModal';

/** Opens the menu's pages: in the host's viewer, which can search them, or in the app's own. */
export function useHandleMenuClick(files: readonly MediaFile[], selectedIndex: number) {
  const showSearch = !!useReactiveVar(showXpEnabledSearchVariable);
  const onMenuClick = useCallback(() => {
    if (showSearch && handleMenuSmartSearch(files, selectedIndex)) return;
    navigateToScreen(AppRoutes.DetailScreens.FullView, { data: { files }, selectedIndex, showTitle: true });
  }, [files, selectedIndex, showSearch]);
  return { showSearch, onMenuClick };
}
