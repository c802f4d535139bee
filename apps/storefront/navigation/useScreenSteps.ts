import { StackActions, useNavigation } from '@react-navigation/native';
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
 * For what follows an answer: each step acts on the screen that asked, and does nothing once the shopper has left it or
 * the session has ended.
 */
export function useScreenSteps() {
  const navigation = useNavigation<StorefrontNavigation>();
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

    return { isHere, goBack: () => stepOnlyHere(leave), replace, navigate };
  }, [navigation, root, leave, session]);
}
