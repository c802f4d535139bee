import { useChatFailure } from '@chat/state/ChatSdkContext';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useChatKit } from './ChatKit';

/** A full-screen loader while the chat starts, or an error view if it can't. */
export function ScreenLoader({ style }: { style?: StyleProp<ViewStyle> }) {
  const { ActivityIndicator, ErrorView } = useChatKit();
  const failure = useChatFailure();
  if (failure) return <ErrorView error={failure.error} onRetry={failure.retry} />;
  return (
    <View style={[styles.container, style]}>
      <ActivityIndicator size="large" />
    </View>
  );
}

export const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
