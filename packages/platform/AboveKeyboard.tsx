import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { platformOS } from './platformOS';

/**
 * Fills its window down to the keyboard. Since Android 15 a window no longer shrinks for it; where one still does,
 * this adds nothing.
 */
export const AboveKeyboard = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView behavior="padding" enabled={platformOS === 'android'} style={styles.window}>
    {children}
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ window: { flex: 1 } });
