import { Text } from '@fervola/design/text/Text';
import { StyleSheet, View } from 'react-native';
import type { RestaurantInfo } from '../../logic/restaurantTile';

/** A reason to come right now, in the corner of a restaurant's picture. */
export const AcceleratedTag = ({ info }: { info: RestaurantInfo }) =>
  info.acceleratedTag ? (
    <View style={[styles.tag, { backgroundColor: info.acceleratedTagStyle?.backgroundColor ?? undefined }]}>
      <Text
        variant="discount_Subheader_S2"
        color={info.acceleratedTagStyle?.titleColor || undefined}
        style={styles.text}
      >
        {info.acceleratedTag}
      </Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  tag: {
    position: 'absolute',
    top: 16,
    left: 12,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 7,
    paddingVertical: 5,
    borderRadius: 4,
    elevation: 3,
  },
  text: { top: 2 },
});
