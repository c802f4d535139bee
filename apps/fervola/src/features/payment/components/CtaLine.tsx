import { ChervonRight } from '@fervola/design/icons';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { StyleSheet, View } from 'react-native';

/** The line at a card's foot that leads to further benefits. */
export function CtaLine({ text, color }: { text: string; color?: string | null }) {
  const tint = color || COLORS.light.primary;
  return (
    <View style={styles.row}>
      <Text variant="body_B3_Med" color={tint} numberOfLines={1}>
        {text}
      </Text>
      <ChervonRight width={10} height={10} fillColor={tint} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 2 } });
