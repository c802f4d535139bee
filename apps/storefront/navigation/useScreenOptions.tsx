import type { HeaderOptions } from '@react-navigation/elements';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useTheme } from '@storefront/design/theme/useTheme';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useCallback } from 'react';
import { BackArrow } from './header/BackArrow';
import { headerLook } from './header/headerLook';
import { ScreenHeader } from './header/ScreenHeader';

export type ScreenOptions = NativeStackNavigationOptions &
  Pick<
    HeaderOptions,
    'headerTitleAllowFontScaling' | 'headerLeftContainerStyle' | 'headerBackgroundContainerStyle'
  >;

type Screen = { navigation: NavigationProp<ParamListBase, string, string | undefined> };

/**
 * The `screenOptions` of a stack: the storefront's header and animation, overridden by the stack's own
 * options.
 */
export function useScreenOptions(overrides?: ScreenOptions) {
  const { value } = useTheme();

  return useCallback(
    ({ navigation }: Screen): ScreenOptions => {
      const { headerTitleStyle, ...look } = headerLook(value);
      return {
        header: props => <ScreenHeader {...props} />,
        headerShown: false,
        ...look,
        headerTitleStyle: headerTitleStyle as NativeStackNavigationOptions['headerTitleStyle'],
        headerLeft: ({ tintColor, canGoBack }) => (
          <BackArrow navigation={navigation} color={tintColor} canGoBack={canGoBack} />
        ),
        // Shows the back button on a single screen, too, as after a link, where it leads home.
        headerBackVisible: true,
        animation: isPlatform('web') ? 'none' : 'slide_from_right',
        animationTypeForReplace: 'push',
        orientation: 'portrait',
        ...overrides,
      };
    },
    [value, overrides],
  );
}
