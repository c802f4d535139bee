import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** A snackbar's distance to the screen's lower edge, which keeps the tabs usable. */
export function useSnackbarBottom() {
  const { bottom } = useSafeAreaInsets();
  const tabBarHeight = use(BottomTabBarHeightContext) ?? 0;
  return Math.max(tabBarHeight + SpacingValue['space-small'], bottom, 24);
}
