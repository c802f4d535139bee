import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { useTheme } from '@storefront/design/theme/useTheme';
import { StyleSheet, View } from 'react-native';

/** A spinner that fills a page while its content loads. */
export function PageSpinner() {
  const { value } = useTheme();
  return (
    <View style={[styles.page, { backgroundColor: value['color-background-secondary'] }]}>
      <ActivityIndicator />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
