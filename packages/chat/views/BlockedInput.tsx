import { useOnMount } from '@platform/useOnMount';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useChatKit } from './ChatKit';

type Props = {
  /** Whether the shopper has blocked the other participant, not the other way round. */
  isCurrentUserBlocker?: boolean;
  onUnblockPress?: () => void;
  onMountCallback?: () => void;
  blockedText: string;
  unblockText: string;
  chatUnavailableText: string;
};

/** Replaces the text field in a blocked conversation. */
export const BlockedInput = memo(function BlockedInput({
  isCurrentUserBlocker,
  onUnblockPress,
  onMountCallback,
  blockedText,
  unblockText,
  chatUnavailableText,
}: Props) {
  const { Text } = useChatKit();
  useOnMount(() => onMountCallback?.());

  if (!isCurrentUserBlocker) {
    return (
      <View style={styles.container}>
        <Text category="b2" color="medium" style={styles.text}>
          {chatUnavailableText}
        </Text>
      </View>
    );
  }
  return (
    <View style={styles.container}>
      <Text category="b1" weight="bold" color="medium" style={styles.text}>
        {blockedText}
      </Text>
      <Text accessibilityRole="link" category="btn4" weight="bold" color="primary" onPress={onUnblockPress}>
        {unblockText}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4 },
  text: { textAlign: 'center' },
});
