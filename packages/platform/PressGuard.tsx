import type { ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { takePress } from './unreadPress';

/** Whoever takes a touch first keeps it from pressing anything; the phone still scrolls with it. */
const refuse = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => !takePress(pageX, pageY);

/** Stands around a whole app, and refuses presses on what has only just appeared; `useCovers` tells of that. */
export const PressGuard = ({ children }: { children: ReactNode }) => (
  <View collapsable={false} style={styles.app} onStartShouldSetResponderCapture={refuse}>
    {children}
  </View>
);

const styles = StyleSheet.create({ app: { flex: 1 } });
