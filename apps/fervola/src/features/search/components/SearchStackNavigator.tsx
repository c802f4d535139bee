import { COLORS } from '@fervola/design/theme/colors';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { logScreenViewed } from '@fervola/shell/analytics/logging';
import { getScreenFromStack } from '@fervola/shell/navigation';
import type { EventArg, NavigationState, Router } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactElement } from 'react';

type Props = {
  initialScreen: string;
  /** Stands above both screens, so that the field keeps its text and the keyboard when they change. */
  header: () => ReactElement;
  searchLanding: () => ReactElement;
  searchExploration: () => ReactElement;
  onScreenChange: (screen: string) => void;
};

const { SearchLanding, SearchExploration } = AppRoutes.SearchScreens;
const Stack = createNativeStackNavigator();

/** Goes back to a screen that is already open, so that "back" never meets it twice. */
const backToOpenScreen = (original: Pick<Router<NavigationState, never>, 'getStateForAction'>) => ({
  getStateForAction: ((state, action, options) => {
    const { type, payload } = action as { type: string; payload?: object };
    const popping = type === 'NAVIGATE' ? { type, payload: { ...payload, pop: true } } : action;
    return original.getStateForAction(state, popping as never, options);
  }) as typeof original.getStateForAction,
});

export function SearchStackNavigator({
  initialScreen,
  header,
  searchLanding,
  searchExploration,
  onScreenChange,
}: Props) {
  function followState({ data }: EventArg<'state', false, { state: NavigationState }>) {
    const screen = getScreenFromStack(data);
    logScreenViewed(screen);
    onScreenChange(screen);
  }

  return (
    <>
      {header()}
      <Stack.Navigator
        initialRouteName={initialScreen}
        screenOptions={{ headerShown: false, contentStyle: { backgroundColor } }}
        screenListeners={{ state: followState }}
        UNSTABLE_router={backToOpenScreen as never}
      >
        <Stack.Screen name={SearchLanding}>{searchLanding}</Stack.Screen>
        <Stack.Screen name={SearchExploration}>{searchExploration}</Stack.Screen>
      </Stack.Navigator>
    </>
  );
}

const backgroundColor = COLORS.light.background_Secondary;
