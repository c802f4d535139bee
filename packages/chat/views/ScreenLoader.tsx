import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useChatKit } from './ChatKit';

/** Fills a screen that waits for its chat. */
export function ScreenLoader({ style }: { style?: StyleProp<ViewStyle> }) {
  const { ActivityIndicator } = useChatKit();
  return (
    <View style={[styles.container, style]}>
      <ActivityIndicator size="large" />
    </View>
  );
}

export const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
