import { LinearGradient } from '@platform/LinearGradient';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = { title?: string };

const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

/** A section's title, with a line that fades out behind it. */
export const WidgetHeader = memo(function WidgetHeader({ title = '' }: Props) {
  const { value } = useTheme();
  return (
    <View style={styles.row}>
      <Text category="b2" weight="bold" color="high" role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <LinearGradient
        colors={[value['color-basic-15'], value['color-basic-0']]}
        start={LEFT}
        end={RIGHT}
        style={styles.line}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginHorizontal: 16, marginBottom: 16 },
  title: { flexShrink: 1, textTransform: 'uppercase', letterSpacing: 1.5 },
  line: { flex: 1, minWidth: 24, height: 1 },
});
