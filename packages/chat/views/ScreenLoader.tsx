import { useChatFailure } from '@chat/state/ChatSdkContext';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useChatKit } from './ChatKit';

/** Fills a screen that waits for its chat, and says so when the chat can't be had. */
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
