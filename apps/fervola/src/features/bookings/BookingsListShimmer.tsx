import { FvPageWrapper } from '@fervola/components/FvPageWrapper';
import { Shimmer } from '@fervola/design/media/Shimmer';
import { SCREEN_WIDTH } from '@fervola/shell/constants';
import { ScrollView, StyleSheet } from 'react-native';

/** Where the cards of the bookings will stand. */
export const BookingsListShimmer = () => (
  <FvPageWrapper testID="bookingsListShimmer">
    <Shimmer height={64} width={SCREEN_WIDTH} />
    <ScrollView style={styles.list} contentContainerStyle={styles.cards} showsVerticalScrollIndicator={false}>
      <Shimmer height={19} width={75} />
      <Shimmer height={328} customShimmerStyle={styles.card} />
      <Shimmer height={328} customShimmerStyle={styles.card} />
    </ScrollView>
  </FvPageWrapper>
);

const styles = StyleSheet.create({
  list: { marginTop: 19 },
  cards: { gap: 20, marginHorizontal: 16 },
  card: { borderRadius: 20 },
});
