import { type NavigationState, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { countEndedSessions, endsWithSession } from '@storefront/shell/shopperSession';
import { useMemo, useSyncExternalStore } from 'react';
import type { RootRoutes, StorefrontNavigation, StoreRoutes } from './routes';
import { useDorivNavigation } from './useDorivNavigation';
import { useLeaveScreen } from './useLeaveScreen';

type Routes = RootRoutes & StoreRoutes;
/** Returns whether it was done. */
type Step = <Name extends keyof Routes>(
  name: Name,
  ...params: undefined extends Routes[Name] ? [params?: Routes[Name]] : [params: Routes[Name]]
) => boolean;

/**
 * For what follows an answer: each step acts on the screen that asked, never on what the shopper has gone on to, and
 * does nothing once the session has ended.
 */
export function useScreenSteps() {
  const navigation = useNavigation<StorefrontNavigation>();
  const { key } = useRoute();
  const root = useDorivNavigation();
  const leave = useLeaveScreen();
  const session = useSyncExternalStore(endsWithSession, countEndedSessions, countEndedSessions);

  return useMemo(() => {
    /** Whether the shopper still sees the screen. */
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
      stepOnlyHere(() => navigation.navigate({ name, params } as never));

    /** Closes the screen, also from beneath others: it has nothing more to ask, so the way back passes it by. */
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
