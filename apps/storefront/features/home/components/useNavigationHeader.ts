import { useTheme } from '@storefront/design/theme/useTheme';
import { useCallback, useLayoutEffect, useRef } from 'react';
import { useHomeNavigation } from './useHomeNavigation';

/**
 * Looks after the navigation header of a feed that has no search entry. Gives the function that tells, by how far the
 * feed is scrolled, the ground which the header has to stand on.
 */
export function useNavigationHeader(showSearch: boolean, isFloating: boolean, height: number) {
  const { value: theme } = useTheme();
  const navigation = useHomeNavigation();
  const shown = useRef<string>(undefined);
  const ground = theme['color-background-primary'];

  const groundAt = useCallback(
    (scrollY: number) => (isFloating && scrollY <= height ? 'transparent' : ground),
    [isFloating, height, ground],
  );

  useLayoutEffect(() => {
    if (showSearch) return;
    shown.current = undefined;
    navigation.setOptions({
      headerTransparent: isFloating,
      headerShadowVisible: false,
      // The tabs' own would cover a transparent ground.
      headerBackgroundContainerStyle: undefined,
      headerStyle: { backgroundColor: isFloating ? 'transparent' : ground },
    });
    return () => navigation.setOptions({ headerShown: false });
  }, [navigation, showSearch, isFloating, ground]);

  return useCallback(
    (scrollY: number) => {
      const backgroundColor = groundAt(scrollY);
      if (!showSearch && shown.current !== backgroundColor) {
        shown.current = backgroundColor;
        navigation.setOptions({ headerShadowVisible: true, headerStyle: { backgroundColor } });
      }
      return { backgroundColor };
    },
    [groundAt, navigation, showSearch],
  );
}
