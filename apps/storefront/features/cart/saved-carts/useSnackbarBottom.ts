import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** How far above the screen's lower edge a snackbar stands: the tabs stay in sight and in use. */
export function useSnackbarBottom() {
  const { bottom } = useSafeAreaInsets();
  const tabBarHeight = use(BottomTabBarHeightContext) ?? 0;
  return Math.max(tabBarHeight + SpacingValue['space-small'], bottom, 24);
}
