import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { Shimmer } from '@storefront/ui-kit/widgets/Shimmer';
import { StyleSheet, View } from 'react-native';

/** The outline of the stories, or of the seller's latest pictures. */
export function InstagramWidgetLoader() {
  const { value } = useTheme();
  const margin = SpacingValue[useIsDesktop() ? 'space-x-large' : 'space-medium'];
  const place = { marginHorizontal: margin, marginBottom: margin, borderColor: value['color-basic-15'] };
  return (
    <View style={[styles.card, place]}>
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
  card: { gap: 16, padding: 16, borderWidth: 1, borderRadius: 20 },
  pictures: { flexDirection: 'row', gap: 16, overflow: 'hidden' },
  shape: { borderRadius: 8 },
});
