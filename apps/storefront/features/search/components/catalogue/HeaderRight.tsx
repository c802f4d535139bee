import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useShare } from '@storefront/features/store/useShare';
import { Pressable, StyleSheet, View } from 'react-native';
import { CATALOG_COPIES } from '../../copies';

export function HeaderRight({ onChatPress }: { onChatPress: () => void }) {
  const share = useShare();
  return (
    <View style={styles.row}>
      <Action icon="Chat" label={CATALOG_COPIES.CHAT} onPress={onChatPress} />
      <Action icon="Share" label={CATALOG_COPIES.SHARE} onPress={() => share()} />
    </View>
  );
}

type ActionProps = { icon: IconName; label: string; onPress: () => void };

function Action({ icon, label, onPress }: ActionProps) {
  const { value } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={12}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: value['color-basic-5'], opacity: pressed ? 0.6 : 1 },
      ]}
    >
      <SvgIcon icon={icon} width={20} height={20} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, marginRight: 16 },
  button: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
});
