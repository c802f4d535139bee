import { Text } from '@fervola/design/text/Text';
import { StyleSheet, View } from 'react-native';
import type { PageWidgetOf } from '../logic/restaurantPage';
import { SectionDivider } from './SectionDivider';
import { SectionTitle } from './SectionTitle';

/** The dishes that the kitchen recommends. */
export const ChefRecommendations = ({ data }: { data?: PageWidgetOf<'TextChart'> }) =>
  data ? (
    <View testID="chefRecommMain" style={styles.section}>
      <SectionTitle testID="chefRecommTitle">{data.title}</SectionTitle>
      <Text testID="chefRecommsList" variant="body_B2_Reg" color="text_Med_Emphasis" style={styles.dishes}>
        {data.element?.filter(Boolean).join(', ')}
      </Text>
      <SectionDivider />
    </View>
  ) : null;

const styles = StyleSheet.create({
  section: { paddingTop: 12, paddingHorizontal: 16 },
  dishes: { marginTop: 8, lineHeight: 20 },
});
