import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { platformOS } from './platformOS';

/**
 * Fills the window above the keyboard. Since Android 15 a window no longer shrinks for the keyboard; where it
 * still does, this changes nothing.
 */
export const AboveKeyboard = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView behavior="padding" enabled={platformOS === 'android'} style={styles.window}>
    {children}
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ window: { flex: 1 } });
