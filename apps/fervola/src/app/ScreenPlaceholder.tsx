import { Text } from '@fervola/design/text/Text';
import { BaseTheme } from '@foundation/theme/BaseTheme';
import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

/** Stands where a screen isn't built yet, and says which. */
export function ScreenPlaceholder() {
  const { name } = useRoute();
  return (
    <View style={styles.page}>
      <Text variant="body_B1_Bold">{name}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BaseTheme.colors.light.background_Primary,
  },
});
