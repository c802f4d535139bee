import {
  CommonActions,
  type NavigationState,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { countEndedSessions, endsWithSession } from '@storefront/shell/shopperSession';
import { useMemo, useSyncExternalStore } from 'react';
import type { RootRoutes, StorefrontNavigation, StoreRoutes } from './routes';
import { useDorivNavigation } from './useDorivNavigation';
import { useLeaveScreen } from './useLeaveScreen';

type Routes = RootRoutes & StoreRoutes;
/** Returns whether the step was taken. */
type Step = <Name extends keyof Routes>(
  name: Name,
  ...params: undefined extends Routes[Name] ? [params?: Routes[Name]] : [params: Routes[Name]]
) => boolean;

/**
 * Navigation after a late answer: each step acts only on the screen that asked, not on one that was opened
 * since, and does nothing once the session has ended.
 */
export function useScreenSteps() {
  const navigation = useNavigation<StorefrontNavigation>();
  const { key } = useRoute();
  const root = useDorivNavigation();
  const leave = useLeaveScreen();
  const session = useSyncExternalStore(endsWithSession, countEndedSessions, countEndedSessions);

  return useMemo(() => {
    /** Whether the shopper still sees this screen. */
    const isHere = () =>
      session === countEndedSessions() && navigation.isFocused() && (root?.isFocused() ?? true);
    const stepOnlyHere = (step: () => void) => {
      if (!isHere()) return false;
      step();
      return true;
    };
    const replace: Step = (name, params?) =>
      stepOnlyHere(() => navigation.dispatch(StackActions.replace(name, params)));
    const navigate: Step = (name, params?) =>
      stepOnlyHere(() => navigation.dispatch(CommonActions.navigate(name, params)));

    /** Closes the screen, or removes it from below others, so that "back" skips it. */
    const goBack = () => {
      if (stepOnlyHere(leave)) return true;
      const state = navigation.getState() as NavigationState;
      const routes = state.routes.filter(route => route.key !== key);
      const isBeneath = routes.length > 0 && routes.length < state.routes.length;
      if (isBeneath && session === countEndedSessions())
        navigation.reset({ ...state, routes, index: routes.length - 1 } as never);
      return false;
    };

    return { isHere, goBack, replace, navigate };
  }, [navigation, key, root, leave, session]);
}
