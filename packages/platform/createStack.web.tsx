import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentProps, type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';

type Layout = {
  navigation: { getState: () => { index: number } };
  options: { animation?: string };
  children: ReactElement;
};

/** Animates a new screen, as a browser has no native stack. */
function SlideIn({ navigation, options, children }: Layout) {
  const [moves] = useState(() => navigation.getState().index > 0 && options.animation !== 'none');
  return moves ? <View style={styles.entering}>{children}</View> : children;
}

export function createStack<Routes extends ParamListBase>() {
  const Stack = createNativeStackNavigator<Routes>();
  // biome-ignore lint/correctness/noComponentHookFactories: each stack is made once, as its module loads
  const Navigator = ({ screenLayout, ...rest }: ComponentProps<typeof Stack.Navigator>) => (
    <Stack.Navigator
      {...rest}
      screenLayout={screen => <SlideIn {...screen}>{screenLayout?.(screen) ?? screen.children}</SlideIn>}
    />
  );
  return { ...Stack, Navigator } as typeof Stack;
}

const styles = StyleSheet.create({
  entering: {
    flex: 1,
    animationKeyframes: [
      { from: { transform: [{ translateX: '100%' }] }, to: { transform: [{ translateX: 0 }] } },
    ],
    animationDuration: '250ms',
    animationTimingFunction: 'ease-out',
  } as object,
});
