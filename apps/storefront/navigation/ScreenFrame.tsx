import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { ApiError } from '@storefront/shell/api/ApiError';
import { endsWithSession } from '@storefront/shell/shopperSession';
import { ErrorView, ResetErrorBoundary } from '@storefront/ui-kit/errors/ResetErrorBoundary';
import { StateContextContainer } from '@storefront/ui-kit/focus/StateContextContainer';
import { PageSpinner } from '@storefront/ui-kit/loaders/PageSpinner';
// biome-ignore lint/style/noRestrictedImports: a navigator in a sheet, such as the login, isn't held by the screen
import { createContext, type ReactElement, Suspense, use, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderButton } from './header/HeaderButton';
import { rootContainer } from './rootContainer';
import { useLeaveScreen } from './useLeaveScreen';

/** What a navigator passes to its `screenLayout`. */
export type FramedScreen = {
  navigation: NavigationProp<ParamListBase>;
  options: { headerShown?: boolean };
  children: ReactElement;
};

const HoldsScreensContext = createContext({ current: false });

/**
 * For a navigator: keeps the surrounding screen when the session ends, as the inner screens have frames of
 * their own.
 */
export function useHoldsScreens() {
  const holdsScreens = use(HoldsScreensContext);
  useEffect(() => {
    holdsScreens.current = true;
  }, [holdsScreens]);
}

/**
 * The frame around every screen. While out of sight, the screen isn't drawn again; while it loads data, a
 * spinner shows; if it fails, other screens stay, and "back" works. When a session ends, the screen is
 * mounted anew, so that the next shopper doesn't see what the last one typed or waited for.
 */
export function ScreenFrame({ navigation, options, children }: FramedScreen) {
  const holdsScreens = useRef(false);
  const [isOver, setIsOver] = useState(false);
  useEffect(() => endsWithSession(() => holdsScreens.current || setIsOver(true)), []);
  // Unmounted for one drawing: the old screen removes its header when it goes, which must happen before the
  // new one sets its own.
  useEffect(() => {
    if (isOver) setIsOver(false);
  }, [isOver]);

  if (isOver) return null;
  return (
    <ResetErrorBoundary
      renderFailure={failure => (
        <FailedScreen {...failure} navigation={navigation} hasHeader={options.headerShown !== false} />
      )}
    >
      <HoldsScreensContext value={holdsScreens}>
        <StateContextContainer>
          <Suspense fallback={<PageSpinner />}>{children}</Suspense>
        </StateContextContainer>
      </HoldsScreensContext>
    </ResetErrorBoundary>
  );
}

type FailedProps = Pick<FramedScreen, 'navigation'> & {
  error: unknown;
  onRetry: () => void;
  hasHeader: boolean;
};

const HEADER_HEIGHT = 64;

function FailedScreen({ error, onRetry, navigation, hasHeader }: FailedProps) {
  const { top } = useSafeAreaInsets();
  const leave = useLeaveScreen();
  const isGone = error instanceof ApiError && error.isGone();

  const goHome = () => {
    if (rootContainer.isReady()) rootContainer.navigate('DorivHome', { screen: 'Explore' });
    else navigation.navigate('Home');
  };
  return (
    <View style={styles.screen}>
      {isGone ? (
        <ErrorView error={error} onRetry={goHome} retryBtnText="Go home" />
      ) : (
        <ErrorView error={error} onRetry={onRetry} />
      )}
      {!hasHeader && (
        <View style={[styles.back, { top }]}>
          <HeaderButton accessibilityLabel="Back" onPress={leave}>
            <SvgIcon icon="ArrowLeft" width={20} height={20} />
          </HeaderButton>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  back: { position: 'absolute', left: 0, height: HEADER_HEIGHT, justifyContent: 'center' },
});
