import { useTheme } from '@storefront/design/theme/useTheme';
import { Shimmer } from '@storefront/ui-kit/widgets/Shimmer';
import { StyleSheet, View } from 'react-native';

/** Holds the place of the stories, or of the seller's latest pictures. */
export function InstagramWidgetLoader() {
  const { value } = useTheme();
  return (
    <View style={[styles.card, { borderColor: value['color-basic-15'] }]}>
      <Shimmer width="40%" height={16} style={styles.shape} />
      <View style={styles.pictures}>
        {['first', 'second', 'third'].map(picture => (
          <Shimmer key={picture} width={80} height={80} style={styles.shape} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, marginHorizontal: 16, marginBottom: 16, padding: 16, borderWidth: 1, borderRadius: 20 },
  pictures: { flexDirection: 'row', gap: 16, overflow: 'hidden' },
  shape: { borderRadius: 8 },
});
