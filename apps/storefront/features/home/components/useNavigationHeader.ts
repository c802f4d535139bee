import { useTheme } from '@storefront/design/theme/useTheme';
import { useCallback, useLayoutEffect, useRef } from 'react';
import { useHomeNavigation } from './useHomeNavigation';

/**
 * Sets the navigation header of a feed without a search field. Returns a function that gives the header's
 * background for a scroll offset.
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
      // The background that the tabs set would cover a transparent one.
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
