import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { StoreSummary } from '@storefront/features/home/widgets/store/storeSummary';
import { Pressable, StyleSheet, View } from 'react-native';
import { SEARCH_COPIES } from '../../copies';

type Props = { storeInfo: StoreSummary; onPressHandler: () => void };

export function WidgetStoreInfo({ storeInfo: { name }, onPressHandler }: Props) {
  const { value } = useTheme();
  return (
    <View style={styles.row}>
      <Text weight="bold" color="highest" numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      <Pressable
        accessibilityRole="button"
        accessibilityHint={name}
        hitSlop={10}
        onPress={onPressHandler}
        style={({ pressed }) => [
          styles.button,
          { borderColor: value['color-basic-15'], opacity: pressed ? 0.7 : 1 },
        ]}
      >
        <Text category="b2" weight="bold" color="primary">
          {SEARCH_COPIES.VISIT}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { width: '50%' },
  button: { paddingHorizontal: 12, paddingVertical: 8, borderWidth: 1, borderRadius: 8 },
});
