import { useEscapeKey } from '@platform/useEscapeKey';
import { useHardwareBack } from '@platform/useHardwareBack';
import {
  NavigationContainer,
  NavigationIndependentTree,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { Overlay } from '@storefront/design/overlays/Overlay';
import type { AuthRoutes } from '@storefront/navigation/routes';
import { useNavigationTheme } from '@storefront/navigation/useNavigationTheme';
import { useMemo } from 'react';
import { AuthStack } from './AuthStack';

type Props = { onClose: () => void };

/** The login as a card over the current screen, with a back button of its own. */
export function AuthCard({ onClose }: Props) {
  const container = useNavigationContainerRef<AuthRoutes>();
  const theme = useNavigationTheme();
  const transparent = useMemo(
    () => ({ ...theme, colors: { ...theme.colors, background: 'transparent' } }),
    [theme],
  );

  useHardwareBack(() => (container.canGoBack() ? container.goBack() : onClose()));
  useEscapeKey(onClose);

  return (
    <Overlay backgroundColor="primary" onPress={onClose}>
      <NavigationIndependentTree>
        <NavigationContainer ref={container} theme={transparent}>
          <AuthStack />
        </NavigationContainer>
      </NavigationIndependentTree>
    </Overlay>
  );
}
