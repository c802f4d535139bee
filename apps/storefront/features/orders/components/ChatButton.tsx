import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { Pressable, StyleSheet } from 'react-native';

/** Opens the chat with the seller. */
export function ChatButton({ onPress }: { onPress: () => void }) {
  const { value } = useTheme();
  const isLarge = useIsDesktop();
  const size = isLarge ? 60 : 40;
  const iconSize = isLarge ? 24 : 20;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Chat with the seller"
      onPress={onPress}
      style={[
        styles.button,
        {
          width: size,
          height: size,
          borderRadius: size / 2,
          borderColor: value['color-primary'],
          backgroundColor: value['color-background-primary'],
        },
      ]}
    >
      <SvgIcon icon="Chat" width={iconSize} height={iconSize} color="color-primary" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
});
