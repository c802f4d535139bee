import { FvPageWrapper } from '@fervola/components/FvPageWrapper';
import { Shimmer } from '@fervola/design/media/Shimmer';
import { COLORS } from '@fervola/design/theme/colors';
import { ScrollView, StyleSheet, View } from 'react-native';

const SECTIONS = [0, 1, 2];
const TILES = [0, 1, 2, 3, 4, 5];

/** The outline of albums and menus. */
export const GalleryShimmer = () => (
  <FvPageWrapper testID="galleryShimmer">
    {SECTIONS.map(section => (
      <View key={section} style={styles.section}>
        <ScrollView horizontal scrollEnabled={false} showsHorizontalScrollIndicator={false}>
          {TILES.map(tile => (
            <Shimmer key={tile} height={240} width={240} customShimmerStyle={styles.tile} />
          ))}
        </ScrollView>
      </View>
    ))}
  </FvPageWrapper>
);

const styles = StyleSheet.create({
  section: {
    width: '100%',
    marginBottom: 10,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: COLORS.light.background_Primary,
  },
  tile: { margin: 8, borderRadius: 16 },
});
