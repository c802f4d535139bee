import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { StyleSheet, View } from 'react-native';
import type { PageWidgetOf } from '../logic/restaurantPage';
import { SectionTitle } from './SectionTitle';

const MOST = 10;

/** Short facts, two to a row. */
export const RestaurantHighlightsSection = ({
  highlightData,
}: {
  highlightData: PageWidgetOf<'RestaurantHighlights'>;
}) => (
  <>
    <View testID="highLightSection" style={styles.section}>
      <SectionTitle>{highlightData.title}</SectionTitle>
      <View style={styles.facts}>
        {highlightData.element?.slice(0, MOST).map(fact => (
          <View key={fact} style={styles.fact}>
            <View style={styles.dot} />
            <Text variant="body_B3_Reg" color="text_Med_Emphasis" style={styles.words}>
              {fact}
            </Text>
          </View>
        ))}
      </View>
    </View>
    <View style={styles.strip} />
  </>
);

const { text_Med_Emphasis, background_Secondary } = COLORS.light;

const styles = StyleSheet.create({
  section: { paddingHorizontal: 16, paddingVertical: 24 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 4 },
  fact: { width: '50%', flexDirection: 'row', alignItems: 'center', marginTop: 10, paddingRight: 8 },
  dot: { width: 3, height: 3, marginRight: 8, borderRadius: 1.5, backgroundColor: text_Med_Emphasis },
  words: { flexShrink: 1 },
  strip: { height: 40, backgroundColor: background_Secondary },
});
