import { Text } from '@storefront/design/text/Text';
import { StyleSheet, View } from 'react-native';
import type { WidgetTheme } from '../widgetRecord';

type Props = { title?: string; subtitle?: string; widgetTheme?: WidgetTheme };

export function SpotlightWidgetHeader({ title, subtitle, widgetTheme }: Props) {
  if (!title) return null;
  const color = widgetTheme?.color || 'high';
  return (
    <View style={styles.header}>
      <Text category="h4" weight="bold" color={color} role="heading">
        {title}
      </Text>
      {subtitle ? (
        <Text category="s1" color={color}>
          {subtitle}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ header: { marginHorizontal: 16, marginBottom: 16, gap: 4 } });
