import { Text } from '@fervola/design/text/Text';
import { unMountOnBoardingActivity } from '@fervola/shell/host/hostBridge';
import { getLengthOfRoutes, goBack } from '@fervola/shell/navigation';
import { Button } from '@foundation/buttons/Button';
import { BaseTheme } from '@foundation/theme/BaseTheme';
import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

const PAGES: Record<string, string> = {
  Home: 'Restaurants near you',
  SearchMain: 'Search',
  Details: 'Restaurant',
  GalleryAndMenu: 'Photos and menu',
  FullView: 'Photo',
  DealCatalog: 'Deals',
  PaymentCart: 'Pay your bill',
  PaymentSuccess: 'Bill paid',
  PaymentSuccessAnimation: 'Bill paid',
  PayBillLanding: 'Pay a bill',
  CollectionDetails: 'Collection',
  DealSelection: 'Choose a deal',
  EventSelection: 'Choose an event',
  DealCart: 'Your deal',
  DealSuccessAnimation: 'Booked',
  BookedDealDetail: 'Your booking',
  BookingsListDetail: 'Your bookings',
};

const leave = () => (getLengthOfRoutes() > 1 ? goBack() : unMountOnBoardingActivity());

/** Stands where a screen isn't built yet: says which one, and leads back. */
export function ScreenPlaceholder() {
  const { name } = useRoute();
  return (
    <View style={styles.page}>
      <Text variant="header_H4_Black" textAlign="center" accessibilityRole="header">
        {PAGES[name] ?? name}
      </Text>
      <Text variant="body_B1_Reg" color="text_Med_Emphasis">
        This page isn’t here yet.
      </Text>
      <Button variant="primary" buttonSize="small" onPress={leave} style={styles.back}>
        Go back
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 32,
    backgroundColor: BaseTheme.colors.light.background_Primary,
  },
  back: { alignSelf: 'center', marginTop: 16 },
});
